/*
 * Draws the advertisement types as a row of round buttons of which one can be chosen. The choice
 * is read from the temporary filter record through `select`. A press doesn't change anything here:
 * it dispatches an action with the type's id, and the button fills with its colour once the record
 * holds that id.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { FieldFrame } from '../../kit/fields/FieldFrame';
import { useFieldValue } from '../../kit/fieldTable/binding';
import type { FormSource } from '../../kit/fieldTable/types';
import { Text } from '../../kit/text/SizedText';
import { colors, getColorByAdvertisementType } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { data } from '../../reference/exploreData';
import { strings } from '../../reference/exploreTexts';
import { values } from '../../rules/limits';
import { chooseAdvertisementType } from './apply';
import type { TemporaryFilterRecord } from './record';

const title = strings.advertisement_type;
const types = data.advertisementTypes.filters;

/** The kinds of advertisement, each in its colour. */
export function AdvertisementTypeButtons({ select }: Pick<FormSource<TemporaryFilterRecord>, 'select'>) {
  // The buttons share the screen's width, less the side margin. If 360 remain for four types, each
  // is 90 wide.
  const { width } = useScreen();
  const dispatch = useAppDispatch();
  // The record keeps a list, but just its first id counts here. With [3], type 3 is checked; with
  // an empty list the value is undefined and no button is.
  const chosenId = useFieldValue(select, (record) => record.advertisement_type_ids[0]);
  return (
    <FieldFrame look="explore" title={title}>
      <View role="radiogroup" aria-label={title} style={styles.row}>
        {types.map(({ id, title: name, fa }) => {
          const color = getColorByAdvertisementType({ title: name });
          const isChosen = id === chosenId;
          return (
            <Touchable
              key={id}
              role="radio"
              aria-checked={isChosen}
              onPress={() => dispatch(chooseAdvertisementType(id))}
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

/**
 * `row-reverse` starts the row at the right, so the first type stands there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  button: { height: 44, borderWidth: 1, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
