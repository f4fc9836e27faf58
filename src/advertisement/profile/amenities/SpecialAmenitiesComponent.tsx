/*
 * Lists the remaining amenities of a home in a titled card, as texts made by `countedAmenities`.
 */
import { SectionCard } from '../../../kit/layout/SectionCard';
import { TextGrid } from '../../../kit/layout/TextGrid';
import { containsPropertiesCategories, countedAmenities } from '../../details/amenities';
import type { SectionProps } from '../sections/sections';

/**
 * `countedAmenities` takes the whole advertisement, whereas the card's check needs only its
 * `estate`.
 */
export const SpecialAmenitiesComponent = ({ advertisement }: SectionProps) => (
  <SectionCard
    title="سایر امکانات"
    emptyText="امکانات دیگری برای این ملک ثبت نشده است."
    isEmpty={containsPropertiesCategories(advertisement.estate, ['SPECIAL_AMENITY_TYPE'])}
  >
    <TextGrid texts={countedAmenities(advertisement)} lines={2} />
  </SectionCard>
);
