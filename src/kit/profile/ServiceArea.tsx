import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Region } from '../../reference/places/region';
import { serviceArea } from '../../rules/regionNames';
import { IconComponent } from '../pictures/icons';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

interface ServiceAreaProps {
  title: string;
  regions: Region[] | undefined;
  /** Their address, or the agencies where they work, between the title and the regions. */
  children?: ReactNode;
}

/** Where an agent or an agency is based, and the regions in which they work. */
export const ServiceArea = ({ title, regions, children }: ServiceAreaProps) => (
  <View style={styles.section}>
    <PersianTextMediumComponent role="heading" style={styles.title}>
      {title}
    </PersianTextMediumComponent>
    {children}
    <View style={styles.line}>
      <IconComponent name="pin" size={16} color={colors.dark} style={styles.pin} />
      <PersianTextRegularComponent style={styles.names}>{serviceArea(regions)}</PersianTextRegularComponent>
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { marginVertical: 20, marginHorizontal: 15, alignItems: 'center', gap: 10 },
  title: { fontSize: 12, textAlign: 'center', color: colors.dark },
  line: { marginHorizontal: 15, flexDirection: 'row-reverse', gap: 6 },
  pin: { lineHeight: 24 },
  names: { flexShrink: 1, fontSize: 13, lineHeight: 24, textAlign: 'right', color: colors.dark },
});
