import { memo, startTransition, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CALL_BAR_ROOM } from '../../kit/buttons/ContactButtons';
import { ScrollView } from '../../kit/lists/ScrollView';
import { ContactBar } from './contact/ContactBar';
import { type SectionProps, sections } from './sections/sections';

/** The sections that fill the first screen. */
const atOnce = 4;

const Row = memo(({ place, advertisement }: SectionProps & { place: number }) => {
  const { Section } = sections[place];
  return <Section advertisement={advertisement} />;
});

/** The sections one below the other, and the contact buttons fixed at the foot. */
export function ProfilePage({ advertisement }: SectionProps) {
  const rendered = useOneByOne(sections.length);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: CALL_BAR_ROOM + bottom }}
      >
        {sections.slice(0, rendered).map(({ key }, place) => (
          <Row key={key} place={place} advertisement={advertisement} />
        ))}
      </ScrollView>
      <ContactBar advertisement={advertisement} />
    </View>
  );
}

/** How many sections to render: the first screen at once, then one by one, so that the page responds to touches. */
function useOneByOne(count: number) {
  const [rendered, setRendered] = useState(atOnce);
  useEffect(() => {
    if (rendered === count) return;
    const timer = setTimeout(() => startTransition(() => setRendered(rendered + 1)), 30);
    return () => clearTimeout(timer);
  }, [rendered, count]);
  return rendered;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#F4F6F9' } });
