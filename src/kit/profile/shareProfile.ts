/*
 * Joins the lines of a message about a profile and passes it to `share`, whose result it returns.
 * The wording depends on the kind, and the link in the last line is built from the kind and the
 * id.
 */
import { onWebSite, SHARE_TITLE, share } from '../../core/share';
import type { Region } from '../../reference/places/region';
import type { Num } from '../../reference/values';
import { serviceArea } from '../../rules/regionNames';

/**
 * The keys are also part of the link, so renaming one changes the address: an agent with id 12
 * gets /agent/12.
 */
const words = {
  agent: {
    code: 'کد مشاور',
    title: 'مشاور',
    invitation: 'برای مشاهده جزئیات بیشتر پروفایل ایشان روی لینک زیر کلیک کنید:',
  },
  agency: {
    code: 'کد آژانس',
    title: 'آژانس املاک',
    invitation: 'برای مشاهده جزئیات بیشتر پروفایل این آژانس روی لینک زیر کلیک کنید:',
  },
};

interface Profile {
  id: number;
  name: string;
  /**
   * Without a rate the message says 0 stars.
   */
  rate: Num | undefined;
  regions: Region[] | undefined;
}

/** Shares an agent or an agency: a few lines of text with the link to their page. */
export function shareProfile(kind: keyof typeof words, { id, name, rate, regions }: Profile) {
  const { code, title, invitation } = words[kind];
  return share(
    [
      SHARE_TITLE,
      '',
      name,
      `${code}: ${id}`,
      `${title} ${rate ?? 0} ستاره`,
      `محدوده فعالیت: ${serviceArea(regions, 3)}`,
      '',
      invitation,
      onWebSite(`/${kind}/${id}`),
    ].join('\n'),
  );
}
