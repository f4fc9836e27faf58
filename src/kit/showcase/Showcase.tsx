import { ScrollView } from '../lists/ScrollView';
import { ButtonsSection } from './ButtonsSection';
import { CardsSection } from './CardsSection';
import { DialogsSection } from './DialogsSection';
import { FieldsSection } from './FieldsSection';
import { ListsSection } from './ListsSection';
import { MapSamples } from './MapSamples';
import { PicturesSection } from './PicturesSection';
import { TextsSection } from './TextsSection';

/** Every component of the kit in its states. Only in development, at the address /kit. */
export default function Showcase() {
  return (
    <ScrollView>
      <TextsSection />
      <ButtonsSection />
      <FieldsSection />
      <DialogsSection />
      <CardsSection />
      <ListsSection />
      <MapSamples />
      <PicturesSection />
    </ScrollView>
  );
}
