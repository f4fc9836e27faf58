import { StyleSheet } from 'react-native';
import { TileButton } from './TileButton';

/** Switches the choosing of a main picture on and off. */
export function ChangeMainPictureButton({ isOn, onChange }: { isOn: boolean; onChange: (isOn: boolean) => void }) {
  return <TileButton text="تغییر تصویر اصلی" isOn={isOn} style={styles.corner} onPress={() => onChange(!isOn)} />;
}

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 8, left: 8 } });
