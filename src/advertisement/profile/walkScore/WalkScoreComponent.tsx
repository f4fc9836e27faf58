/*
 * Shows where a home is and how far one can get from there. The region and address come from the
 * advertisement, while useWalkScore holds the way of travel and requests the area. The map draws
 * that area and tells the hook when it is ready. The controls send a changed mode or time back
 * through ask, which leads to a new area.
 */
import { StyleSheet, View } from 'react-native';
import { loadable } from '../../../kit/loading/loadable';
import { IconComponent } from '../../../kit/pictures/icons';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { useScreen } from '../../../kit/theme/screen';
import { InterfaceDictionary } from '../../../reference/dictionary';
import type { SectionProps } from '../sections/sections';
import { TravelModes } from './TravelModes';
import { TravelTime } from './TravelTime';
import { useWalkScore } from './useWalkScore';

/**
 * The dynamic import keeps the map's code out of this module; it is needed only for homes with a
 * location.
 */
const WalkScoreMap = loadable(() => import('./WalkScoreMap'));

/** The place of the home, and the area that can be reached from there in a given time. */
export function WalkScoreComponent({ advertisement }: SectionProps) {
  const { width } = useScreen();
  const { estate, is_location_visible } = advertisement;
  // The hook also accepts a null location: it then requests nothing, and hasFailed stays false.
  const { area, hasFailed, type, time, ask, onMapReady } = useWalkScore(estate.location);
  // Only an explicit false hides the address; a null or missing flag still shows it. A hidden
  // address and an empty one lead to the same fallback text below.
  const address = is_location_visible === false ? null : estate.address;
  // The controls wait for a first area or a first failure. They are shown on failure too, since
  // choosing a mode or time is how the user tries again. Each control changes its own half of the
  // travel and passes the other on as it is. The map's height follows the width at 12 to 23: a
  // width of 414 gives 216.
  return (
    <View style={styles.box}>
      <View style={styles.header}>
        {estate.region && (
          <View style={styles.region}>
            <IconComponent name="pin" size={16} color={colors.dark} />
            <PersianTextMediumComponent style={styles.name}>{estate.region.name}</PersianTextMediumComponent>
          </View>
        )}
        <PersianTextRegularComponent style={styles.address}>
          {address || 'آدرس دقیقی ثبت نشده است'}
        </PersianTextRegularComponent>
      </View>
      {estate.location && (
        <View style={[styles.map, { height: (width * 12) / 23 }]}>
          <WalkScoreMap
            location={estate.location}
            region={estate.region}
            advertisementType={advertisement.advertisement_type.title}
            area={area}
            onReady={onMapReady}
          />
        </View>
      )}
      {(area || hasFailed) && (
        <View style={styles.controls}>
          <TravelModes type={type} onChange={(wanted) => ask({ type: wanted, time })} />
          <TravelTime type={type} time={time} onChange={(wanted) => ask({ type, time: wanted })} />
          {hasFailed && (
            <PersianTextRegularComponent role="status" style={styles.failure}>
              {InterfaceDictionary.connection_error.fa}
            </PersianTextRegularComponent>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: 10, backgroundColor: colors.white },
  header: { paddingHorizontal: 18, paddingVertical: 12, gap: 2 },
  region: { flexDirection: 'row-reverse', alignItems: 'center', gap: 6 },
  name: { fontSize: 14, lineHeight: 26, color: '#2E3440' },
  address: { fontSize: 12, lineHeight: 22, textAlign: 'right', color: colors.dark },
  map: { backgroundColor: '#E9EDF3' },
  controls: { paddingTop: 12, gap: 10 },
  failure: { paddingBottom: 12, fontSize: 12, textAlign: 'center', color: colors.red },
});
