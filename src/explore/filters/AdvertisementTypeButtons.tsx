import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import type { DataRow, Id } from '../../kit/fields/choice';
import { FieldFrame } from '../../kit/fields/FieldFrame';
import { Text } from '../../kit/text/SizedText';
import { colors, getColorByAdvertisementType } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { values } from '../../rules/limits';

interface AdvertisementTypeButtonsProps {
  title: string;
  types: readonly DataRow[];
  chosenId?: Id;
  onPress: (id: Id) => void;
}

/** The kinds of advertisement, each in its colour. */
export function AdvertisementTypeButtons({ title, types, chosenId, onPress }: AdvertisementTypeButtonsProps) {
  const { width } = useScreen();
  return (
    <FieldFrame look="explore" title={title}>
      <View role="radiogroup" aria-label={title} style={styles.row}>
        {types.map(({ id, title: name = '', fa }) => {
          const color = getColorByAdvertisementType({ title: name });
          const isChosen = id === chosenId;
          return (
            <Touchable
              key={id}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onPress(id)}
              style={[
                styles.button,
                { width: (width - values.defaultSideMargin) / types.length, borderColor: color },
                isChosen && { backgroundColor: color },
              ]}
            >
              <Text.Small fontWeight="bold" color={isChosen ? colors.white : color}>
                {fa}
              </Text.Small>
            </Touchable>
          );
        })}
      </View>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  button: { height: 44, borderWidth: 1, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
