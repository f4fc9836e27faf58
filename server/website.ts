/*
 * Serves the static pages of the web site from a table of paths and texts. When the module loads,
 * the loop at the end goes through `pages` and registers a GET route for each path on
 * `websiteRoutes`. A page is therefore added by adding an entry, without touching the routing.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Env } from './http';
import { webPage } from './webPage';

/** The pages of the web site that the app links to: a title, then headings with their texts. */
const terms = {
  title: 'قوانین و شرایط استفاده',
  sections: [
    [
      'ثبت آگهی',
      'مسئولیت درستی اطلاعات، قیمت و تصاویر هر آگهی با ثبت کننده آن است. آگهی ها پیش از انتشار بررسی می شوند.',
    ],
    ['حساب کاربری', 'هر شماره موبایل یک حساب کاربری دارد. کد ورود و رمز عبور خود را در اختیار دیگران قرار ندهید.'],
    ['معامله', 'وارنو طرف معامله نیست. پیش از پرداخت هر مبلغی، ملک را از نزدیک ببینید و مدارک مالکیت را بررسی کنید.'],
  ],
};

/**
 * The keys are the full paths as requested. The terms are served under two of them and share one
 * object, so an edit shows on both. `sections` is typed as lists of strings of any length, so the
 * compiler doesn't notice a heading without its text.
 */
const pages: Record<string, typeof terms> = {
  '/landing/app/desktop/pages/term-conditions.html': terms,
  '/varnolandingdesktop/pages/term-conditions.html': terms,
  '/landing/app/desktop/pages/faq.html': {
    title: 'سوالات متداول',
    sections: [
      ['چطور آگهی ثبت کنم؟', 'با دکمه ثبت آگهی، نوع ملک، موقعیت روی نقشه، مشخصات و تصاویر را وارد کنید.'],
      [
        'چرا آگهی من دیده نمی شود؟',
        'آگهی پس از تایید منتشر می شود. نتیجه بررسی در بخش پیام ها به شما اطلاع داده می شود.',
      ],
      ['درخواست ملک چیست؟', 'مشخصات ملک دلخواهتان را ثبت کنید تا آگهی های مناسب و مشاوران محله به شما معرفی شوند.'],
    ],
  },
  '/landing/app/desktop/pages/about-us.html': {
    title: 'درباره ما',
    sections: [['وارنو', 'جایی برای دیدن خانه ها روی نقشه، گفتگو با مالکان و مشاوران و پیدا کردن خانه بعدی شما.']],
  },
  '/landing/app/desktop/pages/privacy-policy.html': {
    title: 'حریم خصوصی',
    sections: [
      ['اطلاعات شما', 'نام و شماره موبایل شما تنها در آگهی هایی نمایش داده می شود که خودتان اجازه داده باشید.'],
      ['موقعیت مکانی', 'موقعیت دستگاه فقط برای نمایش ملک های اطراف شما استفاده می شود.'],
    ],
  },
  '/varnolandingdesktop/pages/ar-guide.html': {
    title: 'راهنمای دوربین',
    sections: [
      ['پیش از شروع', 'دسترسی به دوربین و موقعیت مکانی را روشن کنید و در فضای باز بایستید.'],
      ['استفاده', 'گوشی را عمودی نگه دارید و آرام بچرخید. آگهی های اطراف در جهت خود روی تصویر ظاهر می شوند.'],
    ],
  },
};

/**
 * Filled by the loop below while the module loads, so importers get it complete.
 */
export const websiteRoutes = new Hono<Env>();

for (const [path, { title, sections }] of Object.entries(pages)) {
  // Rendered once at start and reused for all requests.
  const texts = sections.map(([heading, text]) => html`<h2>${heading}</h2><p>${text}</p>`);
  // `texts` is an array of `html` results, which the tag joins without escaping them again.
  websiteRoutes.get(path, (call) => call.html(webPage(title, html`<h1>${title}</h1>${texts}`)));
}
