import { amenityNames, containsPropertiesCategories } from '../../details/amenities';
import { SectionCard } from '../SectionCard';
import type { SectionProps } from '../sections';
import { TextGrid } from '../TextGrid';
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
