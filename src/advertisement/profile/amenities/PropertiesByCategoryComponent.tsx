/*
 * Lists the features of a home that belong to `listedCategories` in a titled card. The lines come
 * ready-made from `categoryLines`, which gets only the `estate`.
 */
import { SectionCard } from '../../../kit/layout/SectionCard';
import { TextGrid } from '../../../kit/layout/TextGrid';
import { categoryLines, containsPropertiesCategories, listedCategories } from '../../details/amenities';
import type { SectionProps } from '../sections/sections';

/**
 * A single column gives each entry the full width of the card.
 */
export const PropertiesByCategoryComponent = ({ advertisement }: SectionProps) => (
  <SectionCard
    title="ویژگی ها و امکانات اختصاصی"
    emptyText="ویژگی ها و امکانات اختصاصی برای این ملک ثبت نشده است."
    isEmpty={containsPropertiesCategories(advertisement.estate, listedCategories)}
  >
    <TextGrid texts={categoryLines(advertisement.estate)} columns={1} lines={2} />
  </SectionCard>
);
