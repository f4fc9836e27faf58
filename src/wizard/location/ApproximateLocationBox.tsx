/*
 * Shows a checkbox whose state is the opposite of the stored `is_location_visible`, and a bubble
 * that appears with the tick. A press dispatches the new value, and the store then redraws both,
 * so no state is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { PopoverComponent } from '../../kit/dialogs/Popover';
import { CHECK_ROW_HEIGHT, CheckRow } from '../../kit/fields/choice/CheckRow';
import { colors } from '../../kit/theme/colors';
import { createChangeIsLocationVisibleAction } from '../record/changes';

const label = 'آدرس ملک روی نقشه حدودی است.';

/** The checkbox that hides the exact place from visitors. While it is checked, a bubble over the map explains it. */
export function ApproximateLocationBox() {
  const dispatch = useAppDispatch();
  // Because of the negation, `isApproximate` is also the next value of `is_location_visible`: when
  // checked it is true, the press sends true, and the exact place is shown again.
  const isApproximate = !useAppSelector((state) => state.advertisement.store.advertisement.is_location_visible);
  return (
    <View style={styles.frame}>
      <CheckRow
        label={label}
        isChecked={isApproximate}
        onPress={() => dispatch(createChangeIsLocationVisibleAction(isApproximate))}
      />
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

/**
 * The bubble is positioned absolutely, so it takes no room when it appears. It starts 6 above the
 * lower edge of the row and may overlap what follows, hence the `zIndex` of the frame.
 */
const styles = StyleSheet.create({
  frame: { zIndex: 1, marginTop: -10 },
  explanation: { position: 'absolute', top: CHECK_ROW_HEIGHT - 6, left: 20, right: 10, alignItems: 'flex-end' },
});
