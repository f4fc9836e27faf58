/*
 * Translates an agent's record into the fields of the shared profile header and passes its
 * children through. One picture serves as both portrait and cover, and a missing number of reviews
 * reads as 0.
 */
import type { PropsWithChildren } from 'react';
import { ImageCatalogue } from '../../../kit/pictures/images';
import { ProfileHeader } from '../../../kit/profile/ProfileHeader';
import { fullName } from '../../../rules/names';
import type { AgentProps } from '../../actions';

const unionMember = { picture: ImageCatalogue.agency.verify, caption: 'عضو اتحادیه' };
/**
 * The const assertion keeps the icon a literal name instead of a plain string.
 */
const plainAgent = { icon: 'profile-active', caption: 'مشاور املاک' } as const;

export const HeaderComponent = ({ agent, children }: PropsWithChildren<AgentProps>) => (
  <ProfileHeader
    kind="مشاور"
    name={fullName(agent.user)}
    isVerified={agent.is_verified}
    picturePath={agent.user?.display_picture_path}
    placeholder={ImageCatalogue.agentProfile}
    coverPath={agent.user?.display_picture_path}
    membership={agent.is_union_member ? unionMember : plainAgent}
    tier={agent.package_title}
    rate={agent.average_overall_rate}
    rateNote={`(${agent.number_of_reviews ?? 0} نظر)`}
  >
    {children}
  </ProfileHeader>
);
