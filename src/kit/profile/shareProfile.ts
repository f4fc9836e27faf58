import { onWebSite, SHARE_TITLE, share } from '../../core/share';
import type { Region } from '../../reference/region';
import type { Num } from '../../reference/values';
import { serviceArea } from '../../rules/regionNames';

const words = {
  agent: { code: 'کد مشاور', title: 'مشاور', whose: 'ایشان' },
  agency: { code: 'کد آژانس', title: 'آژانس املاک', whose: 'این آژانس' },
};

interface Profile {
  id: number;
  name: string;
  rate: Num | undefined;
  regions: Region[] | undefined;
}

/** Hands an agent or an agency on in a few lines, with the link to their page. */
export function shareProfile(kind: keyof typeof words, { id, name, rate, regions }: Profile) {
  const { code, title, whose } = words[kind];
  return share(
    [
      SHARE_TITLE,
      '',
      name,
      `${code}: ${id}`,
      `${title} ${rate ?? 0} ستاره`,
      `محدوده فعالیت: ${serviceArea(regions, 3)}`,
      '',
      `برای مشاهده جزئیات بیشتر پروفایل ${whose} روی لینک زیر کلیک کنید:`,
      onWebSite(`/${kind}/${id}`),
    ].join('\n'),
  );
}
