/*
 * Draws one card of the agent's deck from a single request. The type of the request decides its
 * colours and badge, the upper half sums up the wishes, and the lower row names the kinds of
 * estate and the number of the request. A press on the upper half opens the profile page and
 * starts loading that request. The card is memoized, so it is drawn again only when it gets
 * another item object.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { ScrollView } from '../../kit/lists/ScrollView';
import { crownGold } from '../../kit/pictures/drawings';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { calcTimeAgo } from '../../rules/times';
import { CardFrame } from '../card/CardFrame';
import { KindRow } from '../card/KindRow';
import { lookOf } from '../card/looks';
import { applicationNames, estateTypeNames } from '../card/texts';
import { WishSummary } from '../card/WishSummary';
import type { AgentRequest } from '../types';
import { showAgentRequest } from './requests';

/** A buyer's request as an agent sees it. Its coloured half opens the request's profile, and scrolls if it is too short. */
export const RequestCardComponent = memo(({ item }: { item: AgentRequest }) => {
  const dispatch = useAppDispatch();
  const { badge, color, gradient } = lookOf(item.type);
  // The page is opened before the request is loaded, so the agent sees the profile at once and not
  // only after the answer. A failed load is then reported there, with a retry.
  const goToRequestProfile = () => {
    dispatch(createNavigate('RequestProfile'));
    dispatch(showAgentRequest(item.id));
  };
  // A negative match_advertisement_limit earns the crown, while 0 and above do not. The press area
  // lies inside the scroll view, so a drag scrolls and a tap opens.
  const top = (
    <ScrollView contentContainerStyle={styles.filled}>
      <Touchable activeOpacity={0.9} style={styles.top} onPress={goToRequestProfile}>
        <View style={styles.corners}>
          <PersianTextRegularComponent style={styles.age}>{calcTimeAgo(item.created_at)}</PersianTextRegularComponent>
          {item.match_advertisement_limit < 0 && (
            <Image source={crownGold} aria-label="درخواست ویژه" style={styles.crown} />
          )}
        </View>
        <WishSummary request={item} purchaseLabel="بودجه خرید:" action="مشاهده درخواست" />
      </Touchable>
    </ScrollView>
  );
  // For a visited request the only entry of dots is false instead of a text.
  return (
    <CardFrame gradient={gradient} top={top}>
      <KindRow
        badge={badge}
        color={color}
        kinds={`${estateTypeNames(item.estate_types, ',')} | ${applicationNames(item.applications)}`}
        note={`#${item.id}`}
        dots={[!item.is_visited && 'باز نشده']}
      />
    </CardFrame>
  );
});

/**
 * Both the scroll content and the press area grow, so a short summary still fills the half and can
 * be pressed everywhere. Longer content exceeds it and scrolls.
 */
const styles = StyleSheet.create({
  filled: { flexGrow: 1 },
  top: { flexGrow: 1, padding: 6 },
  corners: {
    height: 24,
    paddingHorizontal: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  age: { fontSize: 11, color: colors.white },
  crown: { width: 24, height: 20 },
});
