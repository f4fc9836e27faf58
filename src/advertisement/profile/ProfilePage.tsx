import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ContactBar } from './ContactBar';
import { type SectionProps, sections } from './sections';

const Row = memo(({ place, advertisement }: SectionProps & { place: number }) => {
  const { Section } = sections[place];
  return <Section advertisement={advertisement} />;
});

/** The sections below one another, drawn as they come near, and the way to call always in reach. */
export function ProfilePage({ advertisement }: SectionProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <FlatList
        data={sections}
        keyExtractor={({ key }) => key}
        extraData={advertisement}
        renderItem={({ index }) => <Row place={index} advertisement={advertisement} />}
        initialNumToRender={3}
        maxToRenderPerBatch={1}
        windowSize={15}
        showsVerticalScrollIndicator={false}
        style={{ marginBottom: bottom }}
      />
      <ContactBar advertisement={advertisement} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#F4F6F9' } });
