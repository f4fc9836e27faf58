/**
 * Persian texts of the city and region search, read through `fa`.
 */
export const searchCityAndRegionStrings = {
  choose_city: { fa: 'انتخاب شهر' },
  choose_region: { fa: 'انتخاب محله' },
  which_is_your_estate_location_city: { fa: 'ملک شما در کدام شهر قرار دارد؟' },
  my_current_location: { fa: 'موقعیت فعلی من' },
};
