/*
 * Shows further facts about a home as a grid of texts. `detailLines` derives them from the record,
 * and without any the card gets its empty text.
 */
import { SectionCard } from '../../kit/layout/SectionCard';
import { TextGrid } from '../../kit/layout/TextGrid';
import { detailLines } from '../details/detailLines';
import type { SectionProps } from './sections/sections';

export function AdvertisementDetailsComponent({ advertisement }: SectionProps) {
  const lines = detailLines(advertisement);
  return (
    <SectionCard title="سایر مشخصات" emptyText="مشخصات دیگری برای این ملک یافت نشده است." isEmpty={!lines.length}>
      <TextGrid texts={lines} />
    </SectionCard>
  );
}
