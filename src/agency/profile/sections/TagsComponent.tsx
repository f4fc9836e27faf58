/*
 * Shows the agency's experience, and a link when its website yields a usable address. The label is
 * the trimmed text of the record, while a press opens the computed address.
 */
import { LinkButton } from '../../../kit/buttons/LinkButton';
import { ExperienceBand } from '../../../kit/profile/ExperienceBand';
import { webAddress } from '../../../platform/sharing/addresses';
import { openLink } from '../../../platform/sharing/links';
import type { AgencyProps } from '../../actions';

const hasScheme = (website: string) => /^[a-z][a-z\d+.-]*:\/\//i.test(website);

/** The agency's experience and its web site. */
export function TagsComponent({ agency }: AgencyProps) {
  const website = agency.website?.trim() ?? '';
  const address = webAddress(hasScheme(website) ? website : `http://${website}`);
  return (
    <ExperienceBand startedAt={agency.established_at} joinedAt={agency.created_at}>
      {!!website && !!address && <LinkButton text={website} onPress={() => openLink(address)} />}
    </ExperienceBand>
  );
}
