import { positionProblems } from '../kit/map/useOwnPosition';

/** What keeps the camera view from working, and what the visitor can do about it. */
export const problemTexts = {
  camera: {
    denied: 'برای دیدن املاک اطراف، دسترسی به دوربین را در تنظیمات دستگاه فعال کنید.',
    missing: 'دوربین دستگاه پیدا نشد.',
    busy: 'دوربین باز نشد. برنامه\u200cهای دیگری را که از دوربین استفاده می\u200cکنند ببندید و دوباره تلاش کنید.',
  },
  compass: {
    denied: 'برای دیدن املاک اطراف، دسترسی به حسگرهای حرکتی را در تنظیمات مرورگر فعال کنید.',
    missing: 'قطب\u200cنمای دستگاه پیدا نشد.',
    silent: 'قطب\u200cنمای دستگاه پاسخ نمی\u200cدهد. گوشی را کمی تکان دهید و دوباره تلاش کنید.',
  },
  position: positionProblems,
  search: {
    all: 'املاک و مشاورین اطراف دریافت نشد. اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.',
    advertisements: 'آگهی\u200cهای اطراف دریافت نشد.',
    agencies: 'مشاورین اطراف دریافت نشد.',
  },
};
