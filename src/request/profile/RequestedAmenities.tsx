import {
  amenityNames,
  categoryLines,
  containsPropertiesCategories,
  listedCategories,
} from '../../advertisement/details/amenities';
import { LuxuryAmenityIconsComponent } from '../../advertisement/profile/amenities/LuxuryAmenityIconsComponent';
import { SectionCard } from '../../kit/layout/SectionCard';
import { TextGrid } from '../../kit/layout/TextGrid';
import type { BuyerRequestRecord } from '../types';

/** The features that the buyer wishes for: luxuries, general amenities, and the others by category. */
export const RequestedAmenities = ({ request }: { request: BuyerRequestRecord }) => (
  <>
    <SectionCard
      title="امکانات ویژه درخواست شده"
      emptyText="امکانات ویژه ای برای این درخواست ثبت نشده است."
      isEmpty={containsPropertiesCategories(request, ['LUXURY_TYPE'])}
    >
      <LuxuryAmenityIconsComponent record={request} />
      <TextGrid texts={amenityNames(request, 'LUXURY_TYPE')} hasBullets lines={2} />
    </SectionCard>
    <SectionCard
      title="ویژگی ها و امکانات عمومی درخواست شده"
      emptyText="امکانات عمومی برای این دخواست ثبت نشده است."
      isEmpty={containsPropertiesCategories(request, ['GENERAL_AMENITY_TYPE'])}
    >
      <TextGrid texts={amenityNames(request, 'GENERAL_AMENITY_TYPE')} hasBullets />
    </SectionCard>
    <SectionCard
      title="ویژگی ها و امکانات اختصاصی درخواست شده"
      emptyText="ویژگی ها و امکانات اختصاصی برای این درخواست ثبت نشده است."
      isEmpty={containsPropertiesCategories(request, listedCategories)}
    >
      <TextGrid texts={categoryLines(request)} columns={1} lines={2} />
    </SectionCard>
  </>
);
