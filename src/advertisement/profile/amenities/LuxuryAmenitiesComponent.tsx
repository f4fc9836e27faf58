import { SectionCard } from '../../../kit/layout/SectionCard';
import { TextGrid } from '../../../kit/layout/TextGrid';
import { amenityNames, containsPropertiesCategories } from '../../details/amenities';
import type { SectionProps } from '../sections';
import { LuxuryAmenityIconsComponent } from './LuxuryAmenityIconsComponent';

export const LuxuryAmenitiesComponent = ({ advertisement }: SectionProps) => (
  <SectionCard
    title="امکانات ویژه"
    emptyText="امکانات ویژه ای برای این ملک ثبت نشده است."
    isEmpty={containsPropertiesCategories(advertisement, ['LUXURY_TYPE'])}
  >
    <LuxuryAmenityIconsComponent advertisement={advertisement} />
    <TextGrid texts={amenityNames(advertisement, 'LUXURY_TYPE')} hasBullets lines={2} />
  </SectionCard>
);
