import { addMonths } from 'date-fns-jalali/addMonths';
import { eachDayOfInterval } from 'date-fns-jalali/eachDayOfInterval';
import { endOfMonth } from 'date-fns-jalali/endOfMonth';
import { format } from 'date-fns-jalali/format';
import { isToday } from 'date-fns-jalali/isToday';
import { startOfMonth } from 'date-fns-jalali/startOfMonth';
import { useState } from 'react';
import { PanResponder, Platform, StyleSheet, View } from 'react-native';
import { Touchable } from '../../../kit/buttons/Touchable';
import { IconComponent } from '../../../kit/pictures/icons';
import { PersianTextRegularComponent as Text } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { toJalali } from '../../../rules/dates';

interface JalaliCalendarProps {
  /** The day to mark, as `toJalali` writes it. */
  chosen?: string | null;
  onPick: (day: Date) => void;
}

const weekdays = ['ش', 'ی', 'د', 'س', 'چ', 'پ', 'ج'];
const SWIPE = 40;

/** One month at a time, beginning with the current one. The later months lie to the left. */
export function JalaliCalendar({ chosen, onPick }: JalaliCalendarProps) {
  const [month, setMonth] = useState(() => startOfMonth(new Date()));
  const turn = (by: number) => setMonth((shown) => addMonths(shown, by));
  const [swipe] = useState(() =>
    PanResponder.create({
      // Also takes touches between the days, which Android's dialog would otherwise take itself.
      onStartShouldSetPanResponder: () => Platform.OS !== 'web',
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > Math.max(10, Math.abs(dy)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_, { dx }) => {
        if (Math.abs(dx) > SWIPE) turn(Math.sign(dx));
      },
    }),
  );
  // The week begins on Saturday.
  const daysBefore = (month.getDay() + 1) % 7;

  return (
    <View {...swipe.panHandlers} style={styles.calendar}>
      <View style={styles.row}>
        <Touchable aria-label="ماه قبل" onPress={() => turn(-1)} style={styles.cell}>
          <IconComponent name="arrow-right" size={14} color={colors.blue} />
        </Touchable>
        <Text role="heading" aria-live="polite" style={styles.month}>
          {format(month, 'MMMM yyyy')}
        </Text>
        <Touchable aria-label="ماه بعد" onPress={() => turn(1)} style={styles.cell}>
          <IconComponent name="arrow-left" size={14} color={colors.blue} />
        </Touchable>
      </View>
      <View aria-hidden style={styles.row}>
        {weekdays.map((weekday) => (
          <View key={weekday} style={styles.cell}>
            <Text style={styles.weekday}>{weekday}</Text>
          </View>
        ))}
      </View>
      <View style={styles.days}>
        <View style={{ width: `${daysBefore * COLUMN}%` }} />
        {eachDayOfInterval({ start: month, end: endOfMonth(month) }).map((day, index) => {
          const isChosen = toJalali(day) === chosen;
          return (
            <Touchable
              key={index}
              role="radio"
              aria-checked={isChosen}
              aria-label={format(day, 'd MMMM yyyy')}
              onPress={() => onPick(day)}
              style={styles.cell}
            >
              <View style={[styles.day, isToday(day) && styles.today, isChosen && styles.chosen]}>
                <Text style={[styles.number, isChosen && styles.chosenNumber]}>{index + 1}</Text>
              </View>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/** A seventh of the width in percent, rounded down so that seven always fit into a row. */
const COLUMN = 14.28;
const ROW = 44;

const styles = StyleSheet.create({
  // Keeps the browser from selecting the days, and from handling a swipe itself.
  calendar: {
    paddingHorizontal: 8,
    paddingBottom: 8,
    ...Platform.select({ web: { userSelect: 'none', touchAction: 'none' } as const }),
  },
  row: { flexDirection: 'row-reverse', alignItems: 'center' },
  // Always six weeks high, so that the arrows stay in the same place in every month.
  days: { flexDirection: 'row-reverse', flexWrap: 'wrap', alignContent: 'flex-start', height: 6 * ROW },
  cell: { width: `${COLUMN}%`, height: ROW, alignItems: 'center', justifyContent: 'center' },
  month: { flex: 1, fontSize: 14, textAlign: 'center', color: colors.black },
  weekday: { fontSize: 12, color: colors.dark },
  day: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  today: { borderWidth: 1, borderColor: colors.blue },
  chosen: { backgroundColor: colors.blue },
  number: { fontSize: 13, color: colors.black },
  chosenNumber: { color: colors.white },
});
