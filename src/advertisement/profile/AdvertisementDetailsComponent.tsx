import { detailLines } from '../details/detailLines';
import { SectionCard } from './SectionCard';
import type { SectionProps } from './sections';
import { TextGrid } from './TextGrid';

export function AdvertisementDetailsComponent({ advertisement }: SectionProps) {
  const lines = detailLines(advertisement);
  return (
    <SectionCard title="سایر مشخصات" emptyText="مشخصات دیگری برای این ملک یافت نشده است." isEmpty={!lines.length}>
      <TextGrid texts={lines} />
    </SectionCard>
  );
}
