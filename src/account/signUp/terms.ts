import { onWebSite } from '../../core/share';
import { openLink } from '../../platform/sharing/links';

/** Opens the terms that members and authors of reviews agree to. */
export const openTerms = () => openLink(onWebSite('/varnolandingdesktop/pages/term-conditions.html'));
