/*
 * Draws one agent as a pressable row with picture, name, verified mark, rating, labels and number
 * of reviews. The labels depend on three things: whether this agent is the agency's manager, which
 * tier they have, and whether the viewer is that manager. Missing counts and ratings are shown as
 * 0.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createViewAgentProfileAction } from '../../agent/requests';
import type { AgentItem } from '../../agent/types';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { RatingStarsComponent } from '../../kit/cards/RatingStarsComponent';
import { tierLabel } from '../../kit/cards/tierLabel';
import { blueVerified } from '../../kit/pictures/drawings';
import { ImageCatalogue } from '../../kit/pictures/images';
import { RoundPicture } from '../../kit/pictures/RoundPicture';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { fullName } from '../../rules/names';

export const AGENTS_TITLE = 'مشاورین این آژانس';

interface AgentCardProps {
  agent: AgentItem;
  agentManager: AgentItem | null | undefined;
  style?: StyleProp<ViewStyle>;
}

/**
 * Kept outside the component because it depends on no props.
 */
const managerLabel = { text: 'مدیر آژانس', color: colors.purple };

/** One of an agency's agents. A press opens the profile. Only the manager sees that an agent has no homes. */
export function AgentCardComponent({ agent, agentManager, style }: AgentCardProps) {
  const dispatch = useAppDispatch();
  // The manager is checked first. If only the ids were compared, an agency without a manager and a
  // viewer without an agent record would both give undefined, and the viewer would pass for the
  // manager.
  const isViewerManager = useAppSelector(({ auth }) => !!agentManager && auth.user?.agent?.id === agentManager.id);
  // This needs no such check, because the agent on the card has an id and so never equals an
  // undefined one.
  const isManager = agent.id === agentManager?.id;
  // Either count can be missing: 3 homes for sale and null for rent make 3, not NaN.
  const homes = (agent.number_of_sale_advertisements ?? 0) + (agent.number_of_rent_advertisements ?? 0);
  // Conditions that fail leave a falsy entry, which the filter removes. An agent with 0 homes gets
  // no count for a guest but "0 آگهی" for the manager, and the manager's own card has the manager
  // label in place of a count. The text also serves as the React key, so the labels of one card
  // must differ from each other.
  const labels = [
    isManager && managerLabel,
    tierLabel('مشاور', agent.package_title),
    !isManager && (homes > 0 || isViewerManager) && { text: `${homes} آگهی`, color: colors.dark },
  ].filter((label) => !!label);

  return (
    <Touchable style={[styles.card, style]} onPress={() => dispatch(createViewAgentProfileAction(agent))}>
      <RoundPicture path={agent.user.display_picture_path} placeholder={ImageCatalogue.agentProfile} size={47} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <View style={styles.start}>
            <PersianTextMediumComponent numberOfLines={1} style={styles.name}>
              {fullName(agent.user)}
            </PersianTextMediumComponent>
            {!!agent.is_verified && <Image source={blueVerified} aria-label="تایید شده" style={styles.verified} />}
          </View>
          <RatingStarsComponent value={agent.average_overall_rate ?? 0} />
        </View>
        <View style={styles.line}>
          <View style={[styles.start, styles.labels]}>
            {labels.map(({ text, color }) => (
              <PersianTextRegularComponent key={text} style={[styles.small, { color }]}>
                {text}
              </PersianTextRegularComponent>
            ))}
          </View>
          <PersianTextRegularComponent style={styles.small}>
            {`(${agent.number_of_reviews ?? 0} نظر)`}
          </PersianTextRegularComponent>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The caller's style comes after the card style and wins, which is how the full list drops the
 * bottom border. The name may shrink and is cut to one line, so a long one leaves room for the
 * verified mark.
 */
const styles = StyleSheet.create({
  card: {
    paddingVertical: 15,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: 1,
    borderBottomColor: '#E0E6ED',
  },
  lines: { flex: 1, gap: 4 },
  line: { flexDirection: 'row-reverse', alignItems: 'center', gap: 6 },
  start: { flex: 1, flexDirection: 'row-reverse', alignItems: 'center', columnGap: 4 },
  labels: { flexWrap: 'wrap', columnGap: 10 },
  name: { flexShrink: 1, fontSize: 13, color: colors.dark },
  verified: { width: 14, height: 14 },
  small: { fontSize: 11, writingDirection: 'rtl', color: colors.dark },
});
