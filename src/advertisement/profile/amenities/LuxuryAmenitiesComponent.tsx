/*
 * Shows the luxury amenities of a home in a titled card, first as icons and then as a bulleted
 * list. Both read the same `estate`, but through different helpers.
 */
import { SectionCard } from '../../../kit/layout/SectionCard';
import { TextGrid } from '../../../kit/layout/TextGrid';
import { amenityNames, containsPropertiesCategories } from '../../details/amenities';
import type { SectionProps } from '../sections/sections';
import { LuxuryAmenityIconsComponent } from './LuxuryAmenityIconsComponent';

/**
 * The icons can be missing while the names are listed, because `LuxuryAmenityIconsComponent`
 * renders nothing when it finds no tiles.
 */
export const LuxuryAmenitiesComponent = ({ advertisement }: SectionProps) => (
  <SectionCard
    title="امکانات ویژه"
    emptyText="امکانات ویژه ای برای این ملک ثبت نشده است."
    isEmpty={containsPropertiesCategories(advertisement.estate, ['LUXURY_TYPE'])}
  >
    <LuxuryAmenityIconsComponent record={advertisement.estate} />
    <TextGrid texts={amenityNames(advertisement.estate, 'LUXURY_TYPE')} hasBullets lines={2} />
  </SectionCard>
);
