import { Image, StyleSheet } from 'react-native';
import { bottomCurve } from '../../kit/pictures/drawings';

/** Rounds the lower edge of a cover off into the white page. */
export const CurvedEdge = () => <Image source={bottomCurve} resizeMode="stretch" style={styles.edge} />;

// It reaches over the edge, or a rounded pixel would leave a coloured line.
const styles = StyleSheet.create({ edge: { position: 'absolute', bottom: -1, left: 0, width: '100%', height: 50 } });
