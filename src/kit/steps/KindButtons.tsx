import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { PersianTextMediumComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

interface KindButtonsProps {
  kinds: readonly { id: number; label: string; color: string }[];
  chosenId: number | null;
  /** Also called for the chosen kind, which stays chosen. */
  onChoose: (id: number) => void;
}

/** The kinds of a deal, each in its own colour; the chosen one is filled. */
export function KindButtons({ kinds, chosenId, onChoose }: KindButtonsProps) {
  // An odd number of buttons is in one row, an even number in rows of two.
  const width = kinds.length % 2 ? '30%' : '46%';
  return (
    <View role="radiogroup" style={styles.rows}>
      {kinds.map(({ id, label, color }) => (
        <Touchable
          key={id}
          role="radio"
          aria-checked={id === chosenId}
          onPress={() => onChoose(id)}
          style={[styles.button, { width, borderColor: color }, id === chosenId && { backgroundColor: color }]}
        >
          <PersianTextMediumComponent style={[styles.label, { color: id === chosenId ? colors.white : color }]}>
            {label}
          </PersianTextMediumComponent>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { flexDirection: 'row-reverse', flexWrap: 'wrap', justifyContent: 'center', gap: 12, marginHorizontal: 16 },
  button: { height: 46, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 23 },
  label: { fontSize: 13 },
});
