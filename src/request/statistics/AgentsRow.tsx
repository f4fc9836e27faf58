/*
 * Shows pictures of agents who have seen the request, their number and a link that opens the full
 * list. Both come from the request record, so this row sends no call of its own. The link passes
 * on only the request's id, and the list page fetches the agents itself.
 */
import { Image, StyleSheet, View } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { requestEye } from '../../kit/pictures/drawings';
import { IconComponent } from '../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { BestAgentPicture } from '../card/BestAgentPicture';
import type { BuyerRequestRecord } from '../types';

/** How many agents have seen the request, and the way to them. */
export function AgentsRow({ request }: { request: BuyerRequestRecord }) {
  // Used only to open the list page; the row keeps no state.
  const dispatch = useAppDispatch();
  return (
    <View style={styles.section}>
      <PersianTextRegularComponent style={styles.text}>مشاورینی که درخواست شما را دیده اند</PersianTextRegularComponent>
      <View style={styles.row}>
        <BestAgentPicture agents={request.visited_agents} />
        <Image source={requestEye} style={styles.eye} />
        <PersianTextRegularComponent style={[styles.text, styles.count]}>
          {request.visited_agents_count}
        </PersianTextRegularComponent>
        <Touchable style={styles.row} onPress={() => dispatch(createNavigate('AgentsList', { requestId: request.id }))}>
          <PersianTextRegularComponent style={[styles.text, styles.link]}>مشاهده مشاورین</PersianTextRegularComponent>
          <IconComponent name="arrow-left" size={14} color={colors.blue} />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * `row` also styles the link inside the outer row, which gives the link the full height of 48 to
 * press. `count` takes all the free width, so the eye and the number stay at the right beside the
 * pictures while the link is pushed to the left edge. The order runs from right to left because of
 * `row-reverse`.
 */
const styles = StyleSheet.create({
  section: {
    marginTop: 10,
    marginHorizontal: 20,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderTopColor: colors.lightGray,
  },
  row: { height: 48, flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  text: { fontSize: 12, textAlign: 'right', color: colors.dark },
  count: { flex: 1 },
  link: { color: colors.blue },
  eye: { width: 18, height: 18 },
});
