/*
 * Draws one agency as a card that opens the agency's page when pressed. The top row holds the
 * name, the rating and a star from right to left, and the address follows below if there is one.
 */
import { StyleSheet, View } from 'react-native';
import { createViewAgencyAction } from '../../../agency/requests';
import type { AgencyItem } from '../../../agency/types';
import { useAppDispatch } from '../../../core/store/store';
import { Touchable } from '../../../kit/buttons/Touchable';
import { IconComponent } from '../../../kit/pictures/icons';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';

/** An agency where the agent works. */
export function WorkplaceCardComponent({ agency }: { agency: AgencyItem }) {
  const dispatch = useAppDispatch();
  // The address is turned into a boolean before the condition, because an empty one would
  // otherwise be rendered as a bare string, which React Native doesn't accept outside a text.
  return (
    <Touchable style={styles.card} onPress={() => dispatch(createViewAgencyAction(agency.id))}>
      <View style={styles.row}>
        <PersianTextMediumComponent numberOfLines={1} style={styles.name}>
          {agency.name}
        </PersianTextMediumComponent>
        <PersianTextRegularComponent style={styles.text}>{agency.overall_rate}</PersianTextRegularComponent>
        <IconComponent name="star-fill" size={13} color={colors.green} />
      </View>
      {!!agency.address && (
        <PersianTextRegularComponent style={styles.text}>{agency.address}</PersianTextRegularComponent>
      )}
    </Touchable>
  );
}

/**
 * The name's flex of 1 takes the width that the rating and star leave over. Together with the
 * limit of one line, a long name is cut off and doesn't push them out.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    paddingHorizontal: 18,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 4 },
  name: { flex: 1, fontSize: 14, textAlign: 'right', color: colors.dark },
  text: { fontSize: 12, lineHeight: 22, textAlign: 'right', color: colors.dark },
});
