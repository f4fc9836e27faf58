import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { PopoverComponent } from '../../kit/dialogs/Popover';
import { IconComponent } from '../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { createChangeIsLocationVisibleAction } from '../record/changes';

const label = 'آدرس ملک روی نقشه حدودی است.';

/** Keeps the exact place from visitors. While it is ticked, a bubble over the map explains it. */
export function ApproximateLocationBox() {
  const dispatch = useAppDispatch();
  const isApproximate = !useAppSelector((state) => state.advertisement.store.advertisement.is_location_visible);
  return (
    <View style={styles.frame}>
      <Touchable
        role="checkbox"
        aria-checked={isApproximate}
        aria-label={label}
        onPress={() => dispatch(createChangeIsLocationVisibleAction(isApproximate))}
        style={styles.row}
      >
        <View style={[styles.box, isApproximate && styles.filled]}>
          {isApproximate && <IconComponent name="tick" size={12} color={colors.white} />}
        </View>
        <PersianTextRegularComponent style={styles.label}>{label}</PersianTextRegularComponent>
      </Touchable>
      {isApproximate && (
        <View pointerEvents="none" style={styles.explanation}>
          <PopoverComponent
            isInFlow
            text="در صورتی که تمایل ندارید کاربران آدرس دقیق ملک شما را بدانند، این گزینه را انتخاب نمایید."
            textSize={11}
            textColor={colors.white}
            popoverBackgroundColor={colors.red}
            trienglePos="topRight"
          />
        </View>
      )}
    </View>
  );
}

const HEIGHT = 44;

const styles = StyleSheet.create({
  frame: { zIndex: 1, marginTop: -10 },
  row: { height: HEIGHT, flexDirection: 'row-reverse', alignItems: 'center', gap: 8, paddingHorizontal: 30 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.gray,
    borderRadius: 10,
  },
  filled: { borderColor: colors.blue, backgroundColor: colors.blue },
  label: { fontSize: 12, writingDirection: 'rtl', color: colors.dark },
  explanation: { position: 'absolute', top: HEIGHT - 6, left: 20, right: 10, alignItems: 'flex-end' },
});
