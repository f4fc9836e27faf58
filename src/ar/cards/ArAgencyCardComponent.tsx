/*
 * Lays out the card of an agency for its picture, with its logo, rating, name, distance and the
 * numbers of its agents and advertisements. The state of the logo and a timer decide together when
 * the card is complete, and `CardCapture` takes no picture before that.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { AgencyItem } from '../../agency/types';
import { IconComponent } from '../../kit/pictures/icons';
import { useServerPicture } from '../../kit/pictures/useServerPicture';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { type CaptureHandlers, CardCapture } from './CardCapture';
import { CardFrame } from './CardFrame';

/**
 * `LOGO_PATIENCE` has to stay well below the 20 seconds after which `CardCapture` reports a
 * failure.
 */
const LOGO_SIZE = 35;
/** A card is captured once, so it waits for its logo; but not for longer than this. */
const LOGO_PATIENCE = 5000;
const RATE_COLOR = '#FEBC00';

export function ArAgencyCardComponent({
  item: agency,
  distance,
  ...handlers
}: CaptureHandlers & { item: AgencyItem; distance: number }) {
  const { state, image } = useServerPicture(agency.logo_path ?? undefined);
  const [hasWaited, setWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setWaited(true), LOGO_PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  // Once the time is up this is false whatever the state of the logo, so a slow logo can't hold
  // the card back.
  const isLoading = state === 'loading' && !hasWaited;

  // The picture is already mounted while it loads; the icon stands in if it fails or takes too
  // long.
  const logo = (
    <View style={styles.disc}>
      {isLoading || state === 'loaded' ? (
        <Image {...image} fadeDuration={0} style={styles.logo} />
      ) : (
        <IconComponent name="agent-profile" size={20} color={colors.gray} />
      )}
    </View>
  );
  // Rounds to one decimal: 4.26 becomes 43 tenths, so 4.3. An agency without a rating shows 0.
  const rate = (
    <View style={styles.rate}>
      <Text.ExtraSmall color={RATE_COLOR}>{Math.round((agency.overall_rate ?? 0) * 10) / 10}</Text.ExtraSmall>
      <IconComponent name="star-fill" size={10} color={RATE_COLOR} />
    </View>
  );
  const advertisements = agency.number_of_sale_advertisements + agency.number_of_rent_advertisements;
  return (
    <CardCapture isComplete={!isLoading} {...handlers}>
      <CardFrame
        badge={logo}
        badgeHeight={LOGO_SIZE}
        corner={rate}
        title={agency.name}
        distance={distance}
        cells={[{ text: `${agency.number_of_agents} مشاور ` }, { text: `${advertisements} آگهی ` }]}
      />
    </CardCapture>
  );
}

/**
 * The logo is 31 wide in a disc of 35, which leaves a white ring of 2; its radius of 15.5 keeps it
 * round.
 */
const styles = StyleSheet.create({
  disc: {
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    borderRadius: LOGO_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  logo: { width: LOGO_SIZE - 4, height: LOGO_SIZE - 4, borderRadius: LOGO_SIZE / 2 - 2, overflow: 'hidden' },
  rate: { flexDirection: 'row', alignItems: 'center' },
});
