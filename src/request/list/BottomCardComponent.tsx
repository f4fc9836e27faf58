/*
 * Shows the estate types and number of a request in a first row, and below it the pause control
 * and the agents who have seen it. Everything comes from the request passed in, so the card
 * changes when the list in the store does. The only action of its own is opening the list of
 * agents; pausing is left to PauseControl.
 */
import { Image, StyleSheet, View } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { requestEye } from '../../kit/pictures/drawings';
import { Text } from '../../kit/text/SizedText';
import { BestAgentPicture } from '../card/BestAgentPicture';
import { KindRow } from '../card/KindRow';
import { lookOf } from '../card/looks';
import { estateTypeNames } from '../card/texts';
import type { BuyerRequestRecord } from '../types';
import { PauseControl } from './PauseControl';

/** The white half of a card: what kind of request it is, whether it runs, and who has seen it. */
export function BottomCardComponent({ request }: { request: BuyerRequestRecord }) {
  const dispatch = useAppDispatch();
  // The badge and its colour depend on the request type alone, not on whether the request is
  // paused or has expired.
  const { badge, color } = lookOf(request.type);
  return (
    <>
      <KindRow badge={badge} color={color} kinds={estateTypeNames(request.estate_types)} note={`#${request.id}`} />
      <View style={[styles.row, styles.bottomRow]}>
        <PauseControl request={request} />
        <Touchable
          aria-label={`${request.visited_agents_count} مشاور این درخواست را دیده اند`}
          onPress={() => dispatch(createNavigate('AgentsList', { requestId: request.id }))}
          style={[styles.row, styles.agents]}
        >
          <View style={styles.counter}>
            <Image source={requestEye} resizeMode="contain" style={styles.eye} />
            <Text.ExtraSmall style={styles.count}>{request.visited_agents_count}</Text.ExtraSmall>
          </View>
          <BestAgentPicture agents={request.visited_agents} />
        </Touchable>
      </View>
    </>
  );
}

/**
 * The agents button also takes the row style, so a change to row affects both the bottom line and
 * the counter beside the picture. Its height of 44 matches that of the pause button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 6 },
  bottomRow: { justifyContent: 'space-between', paddingTop: 4, borderTopWidth: 1, borderTopColor: '#EEF1F6' },
  agents: { height: 44 },
  counter: { alignItems: 'center' },
  eye: { width: 18, height: 14 },
  count: { margin: 0 },
});
