import * as drawings from './firstDrawings';

/** The pictures of the tab bar, by the names that the picture catalogues have for its tabs. */
export const tabs = {
  search: { active: drawings.tabSearchActive, inactive: drawings.tabSearchInactive },
  add: { active: drawings.tabAddActive, inactive: drawings.tabAddInactive },
  matching: { active: drawings.tabMatchingActive, inactive: drawings.tabMatchingInactive },
  profile: { active: drawings.tabProfileActive, inactive: drawings.tabProfileInactive },
};
