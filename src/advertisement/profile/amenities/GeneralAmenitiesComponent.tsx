/*
 * Lists the general amenities of a home in a titled card. `amenityNames` picks the names out of
 * the home's `estate` by their category.
 */
import { SectionCard } from '../../../kit/layout/SectionCard';
import { TextGrid } from '../../../kit/layout/TextGrid';
import { amenityNames, containsPropertiesCategories } from '../../details/amenities';
import type { SectionProps } from '../sections/sections';

/**
 * The category key occurs twice, once for the card and once for the names, and both must stay the
 * same.
 */
export const GeneralAmenitiesComponent = ({ advertisement }: SectionProps) => (
  <SectionCard
    title="ویژگی ها و امکانات عمومی"
    emptyText="امکانات عمومی برای این ملک ثبت نشده است."
    isEmpty={containsPropertiesCategories(advertisement.estate, ['GENERAL_AMENITY_TYPE'])}
  >
    <TextGrid texts={amenityNames(advertisement.estate, 'GENERAL_AMENITY_TYPE')} hasBullets />
  </SectionCard>
);
