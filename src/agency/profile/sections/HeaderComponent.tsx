/*
 * Fits an agency record to the profile header, with a share bar above whatever children the caller
 * passes. The membership picture is the same for every agency; only the caption depends on
 * `is_verified`, and a missing value reads like false. A missing review count is written as 0.
 */
import type { PropsWithChildren } from 'react';
import { useAppDispatch } from '../../../core/store/store';
import { agencyVerified, agency as placeholder } from '../../../kit/pictures/drawings';
import { ProfileBar } from '../../../kit/profile/ProfileBar';
import { ProfileHeader } from '../../../kit/profile/ProfileHeader';
import { shareProfile } from '../../../kit/profile/shareProfile';
import type { AgencyProps } from '../../actions';

export function HeaderComponent({ agency, children }: PropsWithChildren<AgencyProps>) {
  const dispatch = useAppDispatch();
  // `overall_rate` is renamed because both the header and `shareProfile` take it as `rate`.
  const { id, name, overall_rate: rate, regions } = agency;
  return (
    <ProfileHeader
      kind="آژانس"
      name={name}
      picturePath={agency.logo_path}
      placeholder={placeholder}
      coverPath={agency.cover_photo_path}
      membership={{ picture: agencyVerified, caption: agency.is_verified ? 'عضو اتحادیه' : 'در حال بررسی' }}
      tier={agency.package_title}
      rate={rate}
      rateNote={`میانگین امتیازات ${agency.number_of_reviews ?? 0} مشاور`}
    >
      <ProfileBar onShare={() => dispatch(shareProfile('agency', { id, name, rate, regions }))} />
      {children}
    </ProfileHeader>
  );
}
