/*
 * Sorts the drawings into tables from which screens take a picture by its keys. The map pins are
 * grouped first, by kind, by plain or special and by state, and both catalogues are then built
 * from these groups and from `tabs`, each with its own key names. `ImageCatalogue` turns
 * `inactive` into `deactive`, while `images` passes the tab pairs on unchanged. The type of
 * `cityPictures` demands a picture for each `CityPicture`, so a new name there fails the type
 * check until it gets one here.
 */
import type { ImageSourcePropType } from 'react-native';
import type { CityPicture } from '../../reference/places/majorCities';
import * as drawings from './drawings';
import { tabs } from './tabPictures';

/**
 * The catalogues nest this group differently. The special pin that was seen is
 * `ImageCatalogue.pin.sale.is_special.seen` in one and `images.map.pin.sale.special.seen` in the
 * other; the plain one is `pin.sale.seen` and `map.pin.sale.basic.seen`. A drawing replaced here
 * changes in both.
 */
const sale = {
  plain: { normal: drawings.pinSaleNormal, seen: drawings.pinSaleSeen, active: drawings.pinSaleActive },
  special: {
    normal: drawings.pinSaleSpecialNormal,
    seen: drawings.pinSaleSpecialSeen,
    active: drawings.pinSaleSpecialActive,
  },
};
/**
 * Has the same two variants and three states as the other kinds, so a lookup by variant and state
 * works alike for all three. No type declares this shape: a state left out here shows up as an
 * error only where something reads it.
 */
const rent = {
  plain: { normal: drawings.pinRentNormal, seen: drawings.pinRentSeen, active: drawings.pinRentActive },
  special: {
    normal: drawings.pinRentSpecialNormal,
    seen: drawings.pinRentSpecialSeen,
    active: drawings.pinRentSpecialActive,
  },
};
/**
 * Its key is `construction` in `ImageCatalogue` but `constructionContribution` in `images`, so a
 * name that finds the pins in one table doesn't find them in the other. In `ImageCatalogue` the
 * plain states are spread beside `is_special`, which is written last and would replace a plain
 * state of that name.
 */
const construction = {
  plain: {
    normal: drawings.pinConstructionNormal,
    seen: drawings.pinConstructionSeen,
    active: drawings.pinConstructionActive,
  },
  special: {
    normal: drawings.pinConstructionSpecialNormal,
    seen: drawings.pinConstructionSpecialSeen,
    active: drawings.pinConstructionSpecialActive,
  },
};

/** The pictures of the stack screens. */
export const ImageCatalogue = {
  add: { active: tabs.add.active, deactive: tabs.add.inactive },
  matching: { active: tabs.matching.active, deactive: tabs.matching.inactive },
  profile: { active: tabs.profile.active, deactive: tabs.profile.inactive },
  search: { active: tabs.search.active, deactive: tabs.search.inactive },
  arLogo: drawings.arLogo,
  agentProfile: drawings.agent,
  advertisementNoImage: { fa: drawings.noImage },
  advertisementVectorImage: drawings.advertisementVector,
  bell: drawings.bell,
  cardsSpecialTag: drawings.specialTag,
  home: drawings.home,
  loginWhiteLogo: drawings.logoWhite,
  largeDarkCurveBackground: drawings.largeDarkCurve,
  normalProfileCurveBg: drawings.whiteCurve,
  radar: drawings.compassCone,
  signUpSecondStepBg: drawings.codeCurve,
  yellowVerificationWithLines: drawings.codeSent,
  registrationCurveCityBg: drawings.registerCity,
  upload: drawings.upload,
  pin: {
    sale: { ...sale.plain, is_special: sale.special },
    rent: { ...rent.plain, is_special: rent.special },
    construction: { ...construction.plain, is_special: construction.special },
  },
  owl: drawings.owl,
  newUpdate: drawings.newUpdate,
  requestComingSoon: drawings.requestComingSoon,
  currentLocation: drawings.currentLocation,
  fillPin: drawings.fillPin,
  medal: drawings.medal,
  packages: {
    agentAgencyKurtoImages: { Basic: drawings.crownBasic, Pro: drawings.crownPro, Gold: drawings.crownGold },
    advertisementImages: {
      Basic: drawings.tierBadgeBasic,
      Pro: drawings.tierBadgePro,
      Gold: drawings.tierBadgeGold,
    },
  },
  invoice: { advertisement: { Pro: drawings.tierBadgePro, Gold: drawings.tierBadgeGold } },
  trash: drawings.trash,
  sort: drawings.sort,
  requestVectorImage: drawings.requestVector,
  agency: { verify: drawings.agencyVerified },
  inputs: { profile: drawings.inputProfile, key: drawings.inputKey, mobile: drawings.inputMobile },
  thumbsUpMd: drawings.thumbsUpGray,
  thumbsUpMdActive: drawings.thumbsUpRed,
  normalUserProfileWhite: drawings.userWhite,
  updatePasswordEye: drawings.eye,
} as const;

/** The pictures of the explore tab and the camera view. */
export const images = {
  icons: {
    createAdvertisement: tabs.add,
    profile: tabs.profile,
    explore: tabs.search,
    request: tabs.matching,
    advertisement: { special: drawings.specialTag },
    sort: drawings.sort,
  },
  map: {
    pin: {
      sale: { basic: sale.plain, special: sale.special },
      rent: { basic: rent.plain, special: rent.special },
      constructionContribution: { basic: construction.plain, special: construction.special },
    },
  },
  advertisement: { no_image: drawings.noImage },
  background: { back_image: drawings.nightCity, back_curve_register: drawings.registerCity },
  logo: { logo_white: drawings.logoWhite },
  agent: {
    agent_profile: drawings.agent,
    agent_carousel_star_fill: { star: drawings.starFull },
    agent_carousel_star_off: { star: drawings.starEmpty },
    thumb_up_md: drawings.thumbsUpGray,
    thumb_up_active_md: drawings.thumbsUpRed,
    blue_verified_badge: drawings.blueVerified,
  },
  agency: { profile: drawings.agency },
  ar: { logo: drawings.arLogo, compass: drawings.compassCone, owl: drawings.owl },
  general: { pin: drawings.fillPin, currentLocationArrow: drawings.currentLocationArrow },
} as const;

/** The pictures of the major cities, by the names in their tables. */
export const cityPictures: Record<CityPicture, ImageSourcePropType> = {
  tehran_karaj: drawings.cityTehran,
  mashhad: drawings.cityMashhad,
  tabriz: drawings.cityTabriz,
  esfahan: drawings.cityEsfahan,
  rasht: drawings.cityRasht,
  shiraz: drawings.cityShiraz,
  ahwaz: drawings.cityAhwaz,
};
