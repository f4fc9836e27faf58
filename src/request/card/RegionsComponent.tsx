/*
 * Joins the names of the regions into one text beside a pin, and cuts it to a single line when it
 * is too long.
 */
import { StyleSheet, View } from 'react-native';
import { IconComponent } from '../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';

/** The names of regions on one white line; nothing without any. */
export function RegionsComponent({ regions }: { regions: { name: string }[] | undefined }) {
  // Covers both undefined and an empty list; otherwise the pin would stand there alone.
  if (!regions?.length) return null;
  return (
    <View style={styles.row}>
      <IconComponent name="pin" size={14} color={colors.white} />
      <PersianTextRegularComponent numberOfLines={1} style={styles.names}>
        {regions.map(({ name }) => name).join('، ')}
      </PersianTextRegularComponent>
    </View>
  );
}

/**
 * flexShrink lets the names give way, so that the pin keeps its place within the full width.
 */
const styles = StyleSheet.create({
  row: { maxWidth: '100%', flexDirection: 'row-reverse', alignItems: 'center', gap: 4 },
  names: { flexShrink: 1, fontSize: 12, lineHeight: 22, textAlign: 'right', color: colors.white },
});
