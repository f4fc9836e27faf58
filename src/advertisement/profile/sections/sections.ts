/*
 * Defines what the page of a home consists of, as an ordered list of components that take the same
 * props. The order of the array is the order on the page, so moving an entry moves its section. A
 * section without content can return null, as the banner and the payment terms do, so the list
 * needs no conditions. Keys don't always match component names: specialAmenitiesListBox holds
 * LuxuryAmenitiesComponent, while SpecialAmenitiesComponent is under secondOtherDetailsListBox.
 */
import type { ComponentType } from 'react';
import type { Advertisement } from '../../types';
import { AdvertisementDetailsComponent } from '../AdvertisementDetailsComponent';
import { GeneralAmenitiesComponent } from '../amenities/GeneralAmenitiesComponent';
import { LuxuryAmenitiesComponent } from '../amenities/LuxuryAmenitiesComponent';
import { PropertiesByCategoryComponent } from '../amenities/PropertiesByCategoryComponent';
import { SpecialAmenitiesComponent } from '../amenities/SpecialAmenitiesComponent';
import { AgentsListComponent } from '../contact/AgentsListComponent';
import { AdvertisementHeader } from '../header/AdvertisementHeader';
import { ReportSection } from '../report/ReportSection';
import { WalkScoreComponent } from '../walkScore/WalkScoreComponent';
import { BannerSection } from './BannerSection';
import { CodeComponent } from './CodeComponent';
import { DescriptionComponent } from './DescriptionComponent';
import { OpenHouseComponent } from './OpenHouseComponent';
import { PaymentMethodComponent } from './PaymentMethodComponent';
import { PropertyItemsComponent } from './PropertyItemsComponent';
import { VisitRateBoxComponent } from './VisitRateBoxComponent';

/**
 * Sections such as BannerSection import this with "import type", which is erased at compile time,
 * so this list and its sections don't load each other in a circle. A component without props, such
 * as OpenHouseComponent, fits the list too.
 */
export interface SectionProps {
  advertisement: Advertisement;
}

/** The page of a home, from top to bottom. Each section decides by itself what it shows, which can be nothing. */
export const sections: { key: string; Section: ComponentType<SectionProps> }[] = [
  { key: 'topHeader', Section: AdvertisementHeader },
  { key: 'propertyItems', Section: PropertyItemsComponent },
  { key: 'openHouse', Section: OpenHouseComponent },
  { key: 'walkScore', Section: WalkScoreComponent },
  { key: 'visitRateBox', Section: VisitRateBoxComponent },
  { key: 'specialAmenitiesListBox', Section: LuxuryAmenitiesComponent },
  { key: 'generalAmenitiesListBox', Section: GeneralAmenitiesComponent },
  { key: 'privateAmenitiesListBox', Section: PropertiesByCategoryComponent },
  { key: 'firstOtherDetailsListBox', Section: AdvertisementDetailsComponent },
  { key: 'secondOtherDetailsListBox', Section: SpecialAmenitiesComponent },
  { key: 'leasingConditionsBox', Section: PaymentMethodComponent },
  { key: 'bannerCard', Section: BannerSection },
  { key: 'ownerDescription', Section: DescriptionComponent },
  { key: 'advertisementCode', Section: CodeComponent },
  { key: 'agentListBox', Section: AgentsListComponent },
  { key: 'reportAdvertisementProblemBox', Section: ReportSection },
];
