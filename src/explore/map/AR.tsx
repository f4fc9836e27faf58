import { Image, StyleSheet } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { images } from '../../kit/pictures/images';
import { routes } from '../../reference/explorePaths';
import { useTabHistory } from '../history';

/** Opens the view of the homes around through the camera. */
export function AR() {
  const { push } = useTabHistory();
  return (
    <Button.FAB
      aria-label="دوربین"
      top={15}
      right={15}
      activeOpacity={0.9}
      onPress={() => push(routes.main_tabs.explore.ar._)}
    >
      <Image source={images.ar.owl} resizeMode="contain" style={styles.owl} />
    </Button.FAB>
  );
}

const styles = StyleSheet.create({ owl: { width: 32, height: 32 } });
