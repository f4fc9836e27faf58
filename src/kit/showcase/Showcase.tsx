import { ScrollView } from 'react-native';
import { DialogsSection } from './DialogsSection';
import { FieldsSection } from './FieldsSection';
import { ListsSection } from './ListsSection';
import { PicturesSection } from './PicturesSection';

/** Every part of the kit in its states. Only in development, at the address /kit. */
export default function Showcase() {
  return (
    <ScrollView>
      <FieldsSection />
      <DialogsSection />
      <ListsSection />
      <PicturesSection />
    </ScrollView>
  );
}
