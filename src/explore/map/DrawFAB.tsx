import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Button } from '../../kit/buttons/Button';
import { Icon } from '../../kit/pictures/icons';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { strings } from '../../reference/exploreTexts';
import { createChangeDrawCoordinatesAction, createToggleIsDrawModeAction } from '../actions';
import { drawnOutline } from './drawnOutline';
import { useHasSelection } from './selection';

const DrawTooltip = () => (
  <View pointerEvents="none" style={styles.tooltip}>
    <Text.Normal color={colors.white}>{strings.draw_your_polygon}</Text.Normal>
  </View>
);

/** Lets a finger draw the area to search in. */
export function DrawFAB() {
  const dispatch = useAppDispatch();
  const { is_draw_mode: isDrawMode, draw_coordinates } = useAppSelector(({ r }) => r.map);
  const isDrawn = useAppSelector(({ r }) => drawnOutline(r.advertisement.filters.data.shape) !== null);
  if (useHasSelection()) return null;
  const toggle = () => {
    dispatch(createToggleIsDrawModeAction());
    dispatch(createChangeDrawCoordinatesAction());
  };
  return (
    <>
      <Button.FAB
        aria-label={isDrawMode ? 'پایان رسم محدوده' : 'رسم محدوده'}
        left={15}
        bottom={15}
        activeOpacity={0.9}
        onPress={toggle}
      >
        {isDrawMode ? <Icon.SmallFAB name="cancel" /> : <Icon.FAB name="draw" />}
      </Button.FAB>
      {isDrawMode && !isDrawn && draw_coordinates.length === 0 && <DrawTooltip />}
    </>
  );
}

const styles = StyleSheet.create({
  tooltip: {
    position: 'absolute',
    left: 80,
    bottom: 24,
    height: 32,
    borderRadius: 16,
    paddingHorizontal: 15,
    justifyContent: 'center',
    backgroundColor: colors.blue,
  },
});
