import { amenityNames, containsPropertiesCategories } from '../../details/amenities';
import { SectionCard } from '../SectionCard';
import type { SectionProps } from '../sections';
import { TextGrid } from '../TextGrid';

export const GeneralAmenitiesComponent = ({ advertisement }: SectionProps) => (
  <SectionCard
    title="ویژگی ها و امکانات عمومی"
    emptyText="امکانات عمومی برای این ملک ثبت نشده است."
    isEmpty={containsPropertiesCategories(advertisement, ['GENERAL_AMENITY_TYPE'])}
  >
    <TextGrid texts={amenityNames(advertisement, 'GENERAL_AMENITY_TYPE')} hasBullets />
  </SectionCard>
);
