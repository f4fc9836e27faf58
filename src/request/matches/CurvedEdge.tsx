import { Image, StyleSheet } from 'react-native';
import { bottomCurve } from '../../kit/pictures/drawings';

/** Draws the curved lower edge of a cover over the white page. */
export const CurvedEdge = () => <Image source={bottomCurve} resizeMode="stretch" style={styles.edge} />;

// One pixel lower than the edge, since rounding could otherwise leave a coloured line.
const styles = StyleSheet.create({ edge: { position: 'absolute', bottom: -1, left: 0, width: '100%', height: 50 } });
