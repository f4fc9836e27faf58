/*
 * Lists the reasons for reporting an advertisement, agent, agency or request. Each kind is written
 * as a group of short rows, which a helper expands into catalogue entries with the kind and dates
 * of the group, and the groups are joined into one flat list. To offer the reasons of one kind,
 * select by type.
 */
import { asEnglish, type CatalogueEntry } from './catalogue';

export type ReportKind = 'advertisement' | 'agents' | 'agencies' | 'requests';

interface ReportReason extends CatalogueEntry {
  type: ReportKind;
  created_at: string;
  updated_at: string;
}

/**
 * The date of the group fills both created_at and updated_at of each of its rows.
 */
const reasons = (type: ReportKind, since: string, rows: [id: number, reason: string, fa: string][]) =>
  rows.map(([id, reason, fa]): ReportReason => {
    // The kind is part of the title because reasons recur: other stands in all four groups and
    // becomes report_item_agents_other in the second. The English label is made from the reason
    // alone, without this prefix.
    const title = `report_item_${type}_${reason}`;
    return {
      id,
      created_at: since,
      updated_at: since,
      type,
      title,
      dictionary: { key: title, en: asEnglish(reason), fa },
    };
  });

/**
 * The ids run on through the groups, 1 to 23, and reference.test.ts expects them in this order
 * without gaps. A row put into an earlier group would therefore shift the ids behind it, while one
 * added at the end changes none.
 */
export const ReportItemCatalogue = [
  ...reasons('advertisement', '2018-06-13 16:08:27', [
    [1, 'inappropriate_price', 'قیمت نامتعارف است'],
    [2, 'irrelevant_photos', 'تصاویر آگهی نامناسب است'],
    [3, 'fake_or_wrong_information', 'اطلاعات آگهی گمراه کننده و یا دروغ است'],
    [4, 'spam_or_duplicate', 'آگهی اسپم است و چندین بار پست شده است'],
    [5, 'wrong_category', 'آگهی در دسته بندی نامربوط  قرار گرفته است'],
    [6, 'not_exists', 'ملک آگهی شده دیگر موجود نیست'],
    [7, 'other', 'موارد دیگر (لطفا توضیح دهید)'],
  ]),
  ...reasons('agents', '2018-06-13 16:08:27', [
    [8, 'inappropriate_profile_picture', 'عدم تطابق تصویر پروفایل با شخص'],
    [9, 'wrong_expertise_or_skills', 'عدم تطابق تخصصهای ثبت شده با مهارتهای واقعی مشاور'],
    [10, 'fake_information', 'عدم صحت اطلاعات وارد شده در پروفایل'],
    [11, 'wrong_agency', 'ایشان در آژانس ذکر شده در پروفایل فعالیت نمی کند'],
    [12, 'other', 'موارد دیگر (لطفا توضیح دهید)'],
  ]),
  ...reasons('agencies', '2018-06-13 16:08:27', [
    [13, 'wrong_location', 'موقعیت مکانی آژانس صحیح نیست'],
    [14, 'fake_data', 'عدم صحت اطلاعات وارد شده در پروفایل'],
    [15, 'invalid_license', 'پروانه کسب این آژانس معتبر نیست'],
    [16, 'wrong_agents', 'مشاوران ثبت شده در پروفایل، در این آژانس فعالیت نمی کنند'],
    [17, 'other', 'موارد دیگر (لطفا توضیح دهید)'],
  ]),
  ...reasons('requests', '2020-01-20 11:58:21', [
    [18, 'inappropriate_price', 'بودجه تعیین شده توسط متقاضی، با عرف منطقه سازگاری ندارد'],
    [19, 'incomplete_data', 'اطلاعات درخواست ناقص است'],
    [20, 'wrong_region_match', 'شهر یا محله انتخاب شده، با محله های تخصصی من به عنوان مشاور املاک، ارتباطی ندارد'],
    [21, 'canceled', 'متقاضی، از خرید یا اجاره ملک منصرف شده است'],
    [22, 'not_live', 'متقاضی، ملک مورد نظر خود را پیدا کرده است'],
    [23, 'other', 'موارد دیگر (لطفا توضیح دهید)'],
  ]),
];
