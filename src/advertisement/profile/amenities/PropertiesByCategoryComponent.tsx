import { categoryLines, containsPropertiesCategories, listedCategories } from '../../details/amenities';
import { SectionCard } from '../SectionCard';
import type { SectionProps } from '../sections';
import { TextGrid } from '../TextGrid';

export const PropertiesByCategoryComponent = ({ advertisement }: SectionProps) => (
  <SectionCard
    title="ویژگی ها و امکانات اختصاصی"
    emptyText="ویژگی ها و امکانات اختصاصی برای این ملک ثبت نشده است."
    isEmpty={containsPropertiesCategories(advertisement, listedCategories)}
  >
    <TextGrid texts={categoryLines(advertisement)} columns={1} lines={2} />
  </SectionCard>
);
