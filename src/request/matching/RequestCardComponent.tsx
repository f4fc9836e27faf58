import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { crownGold } from '../../kit/pictures/drawings';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { calcTimeAgo } from '../../rules/times';
import { AdvertisementPropertiesComponent } from '../card/AdvertisementPropertiesComponent';
import { Budget } from '../card/Budget';
import { CardFrame } from '../card/CardFrame';
import { lookOf } from '../card/looks';
import { RegionsComponent } from '../card/RegionsComponent';
import { applicationNames, estateTypeNames } from '../card/texts';
import { KindRow } from '../deck/KindRow';
import type { AgentRequest } from '../types';
import { showAgentRequest } from './requests';

/** A buyer's request as an agent sees it. Its coloured half opens the request's profile. */
export const RequestCardComponent = memo(({ item }: { item: AgentRequest }) => {
  const dispatch = useAppDispatch();
  const { badge, color, gradient } = lookOf(item.type);
  const goToRequestProfile = () => {
    dispatch(createNavigate('RequestProfile'));
    dispatch(showAgentRequest(item.id));
  };
  const top = (
    <Touchable activeOpacity={0.9} style={styles.top} onPress={goToRequestProfile}>
      <View style={styles.corners}>
        <PersianTextRegularComponent style={styles.age}>{calcTimeAgo(item.created_at)}</PersianTextRegularComponent>
        {item.match_advertisement_limit < 0 && (
          <Image source={crownGold} aria-label="درخواست ویژه" style={styles.crown} />
        )}
      </View>
      <View style={styles.wishes}>
        <View style={styles.pill}>
          <PersianTextMediumComponent style={styles.label}>مشاهده درخواست</PersianTextMediumComponent>
        </View>
        <AdvertisementPropertiesComponent request={item} />
        <Budget request={item} purchaseLabel="بودجه خرید:" />
        <RegionsComponent regions={item.regions} />
      </View>
    </Touchable>
  );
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

const styles = StyleSheet.create({
  top: { flex: 1, padding: 6 },
  corners: {
    height: 24,
    paddingHorizontal: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  age: { fontSize: 11, color: colors.white },
  crown: { width: 24, height: 20 },
  wishes: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  pill: { paddingHorizontal: 20, borderRadius: 18, borderWidth: 1, borderColor: colors.white },
  label: { fontSize: 13, lineHeight: 32, color: colors.white },
});
