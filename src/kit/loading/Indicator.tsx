/*
 * Lays a centred box with a spinner over other content. Both exported components draw the same
 * layer and differ in how it gets its size: from the edges of its parent or from the measures of
 * the screen. Neither draws anything while it is switched off.
 */
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { PersianTextMediumComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { Loader } from './Loader';

interface BusyLayerProps extends ViewProps {
  text?: string;
  /**
   * Sets the size of the layer. It comes before `style`, so the caller's style wins where both set
   * the same property.
   */
  layer: StyleProp<ViewStyle>;
}

function BusyLayer({ text, layer, style, ...rest }: BusyLayerProps) {
  return (
    <View {...rest} style={[styles.layer, layer, style]}>
      <View style={styles.box}>
        <Loader size="large" color={colors.white} />
        {!!text && <PersianTextMediumComponent style={styles.text}>{text}</PersianTextMediumComponent>}
      </View>
    </View>
  );
}

/** Covers its parent while something is being waited for. */
export function Indicator({ isActive, ...rest }: ViewProps & { isActive: boolean }) {
  return isActive ? <BusyLayer {...rest} layer={styles.parent} /> : null;
}

/** Covers the whole screen while something is being waited for. */
export function FullScreenLoaderComponent({ isVisible, text }: { isVisible: boolean; text?: string }) {
  // Read even while nothing is visible, since a hook has to be called at every render.
  const { width, height } = useScreen();
  return isVisible ? <BusyLayer text={text} layer={{ width, height }} /> : null;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, zIndex: 11, alignItems: 'center', justifyContent: 'center' },
  parent: { right: 0, bottom: 0 },
  box: {
    minWidth: 84,
    minHeight: 84,
    padding: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: colors.transparentGray,
  },
  text: { marginTop: 12, fontSize: 12, color: colors.white, textAlign: 'center' },
});
