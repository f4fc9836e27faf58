import { openDraft } from '../../core/navigation/drafts';
import type { Thunk } from '../../core/store/store';
import { storedPicture } from '../../kit/pictureChoice/formPicture';
import { convertMapPointFormatFromGeoJSON } from '../../reference/places/geometry';
import type { Agency } from '../types';
import { changes, setStoredAgency } from './actions';
import { yearOf } from './agencyForm';

/** Opens the form, filled with what the agency has. */
export const createNavigateToUpdateAgencyAction =
  (agency: Agency): Thunk =>
  (dispatch) => {
    const { location, established_at } = agency;
    const phone_numbers = agency.phone_numbers ?? [];
    const pictures = {
      logo: agency.logo_path,
      cover_photo: agency.cover_photo_path,
      license: agency.license_path,
      affiliate_card: agency.affiliate_card_path,
    };
    const steps = [
      openDraft('CreateAgencyForm'),
      setStoredAgency({ phone_numbers, established_at, pictures }),
      changes.id(agency.id),
      changes.name(agency.name),
      changes.location(location ? convertMapPointFormatFromGeoJSON(location.coordinates) : null),
      changes.address(agency.address),
      changes.phone_number(phone_numbers[0]?.phone_number ?? null),
      changes.established_at(yearOf(established_at)),
      changes.website(agency.website),
      changes.description(agency.description),
      changes.is_active(agency.manager?.is_visible ?? true),
      changes.logo(storedPicture(pictures.logo)),
      changes.cover_photo(storedPicture(pictures.cover_photo)),
      changes.license(storedPicture(pictures.license)),
      changes.affiliate_card(storedPicture(pictures.affiliate_card)),
    ];
    for (const step of steps) dispatch(step);
  };
