/*
 * Shows a person or an office as a card that is one large button: a round picture beside three
 * rows of text. The rows hold the name and rating, then the titles and the note on the rating,
 * then the footnote and the number of suggestions. All data comes in through the props. Optional
 * parts leave no gap when missing, and missing numbers are shown as 0.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { Num, Str, Tier } from '../../reference/values';
import { Touchable } from '../buttons/Touchable';
import { images } from '../pictures/images';
import { RoundPicture } from '../pictures/RoundPicture';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { shadow } from '../theme/shadow';
import { RatingStarsComponent } from './RatingStarsComponent';
import { type ProfileKind, tierLabel } from './tierLabel';

const { thumb_up_active_md, thumb_up_md, blue_verified_badge } = images.agent;

interface AgentAgencyCardProps {
  kind: ProfileKind;
  picturePath: Str | undefined;
  placeholder: ImageSourcePropType;
  name: string;
  isVerified?: boolean;
  rate: Num;
  /** The text below the rate, which says what it is based on. */
  rateNote: string;
  /**
   * Null leaves the tier's text to `tierLabel`. If that gives nothing, the row starts with the
   * membership.
   */
  tier: Tier | null;
  /** Beside the tier. */
  membership?: string | null;
  suggestions: Num;
  /**
   * Picks the filled thumb over the plain one. It doesn't change the number, which has to come in
   * `suggestions`.
   */
  isSuggested: boolean;
  /** In the last row, across from the suggestions. */
  footnote?: string;
  onPress: () => void;
}

/** An agent or an agency in a list. */
export function AgentAgencyCard(props: AgentAgencyCardProps) {
  const { kind, name, membership, isSuggested } = props;
  // Used both for the visible number and for the spoken label, so the two agree. Null becomes 0 in
  // both.
  const suggestions = props.suggestions ?? 0;
  // The wording depends on `kind` as well as on the tier, and the result brings its own color.
  const tier = tierLabel(kind, props.tier);
  // The picture grows with the screen: at a width of 390 it is 60 across.
  const { width } = useScreen();
  return (
    <Touchable onPress={props.onPress} style={styles.card}>
      <RoundPicture path={props.picturePath} placeholder={props.placeholder} size={width / 6.5} />
      <View style={styles.rows}>
        <View style={styles.row}>
          <View style={styles.start}>
            <Text.Normal numberOfLines={2} fontWeight="bold" textAlign="right" style={styles.text}>
              {name}
            </Text.Normal>
            {props.isVerified && <Image source={blue_verified_badge} aria-label="تایید شده" style={styles.badge} />}
          </View>
          <RatingStarsComponent value={props.rate ?? 0} />
        </View>
        <View style={styles.row}>
          <View style={[styles.start, styles.titles]}>
            {tier && (
              <Text.Small color={tier.color} style={styles.text}>
                {tier.text}
              </Text.Small>
            )}
            {membership && <Text.Small style={styles.text}>{membership}</Text.Small>}
          </View>
          <Text.Small textAlign="left" style={styles.note}>
            {props.rateNote}
          </Text.Small>
        </View>
        <View style={styles.row}>
          {!!props.footnote && <Text.Small style={styles.text}>{props.footnote}</Text.Small>}
          <View role="img" aria-label={`${suggestions} توصیه`} style={styles.suggestions}>
            <Text.Small style={styles.text}>{suggestions}</Text.Small>
            <Image source={isSuggested ? thumb_up_active_md : thumb_up_md} resizeMode="contain" style={styles.thumb} />
          </View>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * `marginRight: 'auto'` pushes the suggestions to the left edge even when no footnote stands
 * across from them. The note doesn't shrink but takes at most 58% of its row, so long titles wrap
 * beside it. The shadow appends `33`, an alpha of 20%, to `colors.dark`, which therefore has to be
 * a six-digit hex color.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    padding: 15,
    gap: 12,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    borderRadius: 4,
    backgroundColor: colors.white,
    ...shadow(`0 1px 4px ${colors.dark}33`),
  },
  rows: { flex: 1, gap: 6 },
  row: { flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  start: { flexShrink: 1, flexDirection: 'row-reverse', alignItems: 'center', columnGap: 8 },
  titles: { flexWrap: 'wrap' },
  text: { flexShrink: 1, margin: 0 },
  note: { flexShrink: 0, maxWidth: '58%', margin: 0 },
  badge: { width: 16, height: 16 },
  suggestions: { marginRight: 'auto', flexDirection: 'row', alignItems: 'center', gap: 6 },
  thumb: { width: 16, height: 16 },
});
