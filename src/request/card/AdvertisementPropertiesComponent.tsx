/*
 * Turns the ranges of a request into three short texts and passes them to Figures, which draws
 * them in white side by side.
 */
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { buildingAge } from '../../rules/prices';
import type { BuyerRequestRecord } from '../types';
import { Figures } from './Figures';
import { areaText, bedroomsText } from './texts';

/** The wanted bedrooms, area and age, on the coloured half of a card. */
export function AdvertisementPropertiesComponent({ request }: { request: BuyerRequestRecord }) {
  // Three texts share the width, so below 360 the font drops from 11 to 10 to leave them more
  // room.
  const { width } = useScreen();
  return (
    <Figures
      color={colors.white}
      fontSize={width < 360 ? 10 : 11}
      figures={[
        ['bed', bedroomsText(request.number_of_bedrooms_set)],
        ['square-feet', areaText(request.area_max, request.area_min)],
        ['calendar', buildingAge(request.building_age_max, request.building_age_min)],
      ]}
    />
  );
}
