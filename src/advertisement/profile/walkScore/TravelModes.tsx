/*
 * Draws a row of pills for choosing how to travel. The chosen mode belongs to the parent; a press
 * just reports the mode that should come next.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../kit/buttons/Touchable';
import { IconComponent, type IconName } from '../../../kit/pictures/icons';
import { PersianTextMediumComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { type TravelMode, TravelModeCatalogue } from '../../../reference/places/travelModes';

/**
 * Driving with traffic has no icon, so its pill shows text alone.
 */
const icons: Partial<Record<TravelMode, IconName>> = {
  WALK: 'pedestrian',
  DRIVE_NO_TRAFFIC: 'car',
  PUBLIC_TRANSPORT: 'public-transport',
};

interface TravelModesProps {
  type: TravelMode;
  onChange: (type: TravelMode) => void;
}

/** On foot, by car or by bus; traffic is a switch of the car's. */
export const TravelModes = ({ type, onChange }: TravelModesProps) => (
  <View style={styles.row}>
    {TravelModeCatalogue.map(({ id, dictionary }) => {
      const isTraffic = id === 'DRIVE_WITH_TRAFFIC';
      // With DRIVE_WITH_TRAFFIC chosen, both the car's pill and the traffic pill are active; with
      // DRIVE_NO_TRAFFIC, the car's alone.
      const isActive = id === type || (id === 'DRIVE_NO_TRAFFIC' && type === 'DRIVE_WITH_TRAFFIC');
      const color = isActive ? colors.white : colors.dark;
      const icon = icons[id];
      // Pressing the active traffic pill falls back to DRIVE_NO_TRAFFIC, and so does pressing the
      // car's pill. Pressing another active pill reports the same mode again.
      return (
        <Touchable
          key={id}
          aria-pressed={isActive}
          style={[styles.pill, isTraffic && styles.toggle, isActive && styles.active]}
          onPress={() => onChange(isTraffic && isActive ? 'DRIVE_NO_TRAFFIC' : id)}
        >
          {icon && <IconComponent name={icon} size={16} color={color} />}
          <PersianTextMediumComponent style={[styles.text, { color }]}>{dictionary.fa}</PersianTextMediumComponent>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', flexWrap: 'wrap', justifyContent: 'center', gap: 6, paddingHorizontal: 12 },
  pill: {
    height: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 6,
  },
  toggle: { backgroundColor: '#E9EDF3' },
  active: { backgroundColor: colors.blue },
  text: { fontSize: 12 },
});
