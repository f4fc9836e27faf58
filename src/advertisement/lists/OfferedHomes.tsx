import type { ReactNode } from 'react';
import type { Listed } from '../../agent/types';
import { LinkButton } from '../../kit/buttons/LinkButton';
import { SectionCard } from '../../kit/layout/SectionCard';
import { CardCarousel } from '../../kit/lists/CardCarousel';
import { TextCells } from '../../kit/profile/TextCells';
import { SmallAdvertisementCard } from '../card/SmallAdvertisementCard';
import type { AdvertisementItem } from '../types';

interface OfferedHomesProps {
  title: string;
  by: Partial<Pick<Listed, 'number_of_sale_advertisements' | 'number_of_rent_advertisements'>>;
  /** Shown instead of the counts by type. */
  total?: number;
  homes: AdvertisementItem[];
  onNearEnd?: () => void;
  onSeeAll: () => void;
  /** A loader, or a notice for homes that could not be loaded. */
  children?: ReactNode;
}

const renderCard = (home: AdvertisementItem) => <SmallAdvertisementCard advertisement={home} />;

/** The homes of an agent or an agency on their profile. */
export function OfferedHomes({ title, by, total, homes, onNearEnd, onSeeAll, children }: OfferedHomesProps) {
  const { number_of_sale_advertisements: sale = 0, number_of_rent_advertisements: rent = 0 } = by;
  return (
    <SectionCard title={title}>
      <TextCells texts={total === undefined ? [`${sale} آگهی فروش`, `${rent} آگهی اجاره`] : [`${total} آگهی`]} />
      <CardCarousel label={title} items={homes} renderItem={renderCard} onNearEnd={onNearEnd} />
      {children}
      <LinkButton text="مشاهده همه آگهی ها" onPress={onSeeAll} />
    </SectionCard>
  );
}
