import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppConfig } from '../../core/settings';
import type { Num, Str, Tier } from '../../reference/values';
import { RatingStarsComponent } from '../cards/RatingStarsComponent';
import { type ProfileKind, tierLabel } from '../cards/tierLabel';
import { blueVerified, bottomCurve, crownGold, crownPro } from '../pictures/drawings';
import { RoundPicture } from '../pictures/RoundPicture';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { ProfileBadge, type ProfileBadgeProps } from './ProfileBadge';

interface ProfileHeaderProps {
  kind: ProfileKind;
  name: string;
  /** Puts the blue badge beside the name. */
  isVerified?: boolean;
  picturePath: Str | undefined;
  placeholder: ImageSourcePropType;
  /** Shown faintly in the background. */
  coverPath: Str | undefined;
  /** The badge at the left; the one at the right shows the tier. */
  membership: ProfileBadgeProps;
  tier: Tier | null | undefined;
  rate: Num | undefined;
  /** The text under the rate, which says what it is based on. */
  rateNote: string;
  /** The bar at its top and the buttons on its lower edge. They have absolute positions. */
  children: ReactNode;
}

const crowns: Partial<Record<Tier, ImageSourcePropType>> = { Pro: crownPro, Gold: crownGold };

/** The most important facts about an agent or an agency. */
export function ProfileHeader(props: ProfileHeaderProps) {
  const { width } = useScreen();
  const { top } = useSafeAreaInsets();
  const crown = props.tier ? crowns[props.tier] : undefined;
  return (
    <View style={styles.header}>
      <View style={[styles.card, { minHeight: (width * 175) / 174, paddingTop: top + 50 }]}>
        {!!props.coverPath && (
          <Image source={{ uri: AppConfig.file_server_base_url + props.coverPath }} style={styles.cover} />
        )}
        <Image source={bottomCurve} resizeMode="stretch" style={styles.curve} />
        <View style={styles.pictures}>
          <ProfileBadge {...props.membership} />
          <View style={styles.ring}>
            <RoundPicture path={props.picturePath} placeholder={props.placeholder} size={135} />
          </View>
          <ProfileBadge picture={crown} caption={tierLabel(props.kind, props.tier)?.text ?? ''} />
        </View>
        <View style={styles.nameRow}>
          <PersianTextMediumComponent role="heading" numberOfLines={2} style={styles.name}>
            {props.name}
          </PersianTextMediumComponent>
          {props.isVerified && <Image source={blueVerified} aria-label="تایید شده" style={styles.verified} />}
        </View>
        <RatingStarsComponent value={props.rate ?? 0} isOnDark />
        <PersianTextRegularComponent style={styles.note}>{props.rateNote}</PersianTextRegularComponent>
      </View>
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Room for the button in the middle, which overlaps the card's edge and has a shadow over the next section.
  header: { zIndex: 1, paddingBottom: 8, backgroundColor: colors.white },
  card: { paddingBottom: 44, alignItems: 'center', justifyContent: 'center', gap: 4, backgroundColor: '#495166' },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0.07 },
  // One pixel lower. Otherwise a thin line of the card is visible below it.
  curve: { position: 'absolute', left: 0, bottom: -1, width: '100%', height: 50 },
  pictures: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  ring: { padding: 12, borderRadius: 80, backgroundColor: '#FFFFFF1F' },
  nameRow: { marginTop: 8, marginHorizontal: 30, flexDirection: 'row-reverse', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, textAlign: 'center', color: colors.white },
  verified: { width: 16, height: 16 },
  note: { fontSize: 11, color: colors.white },
});
