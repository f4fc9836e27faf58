import { asEntries } from '../../reference/dictionary';

export const UserOptionsDictionary = asEntries({
  options: 'گزینه ها',
  increase_balance: 'افزایش اعتبار',
  my_balance: 'اعتبار من',
  change_password: 'تغییر رمز عبور',
  change_language: 'تغیر زبان برنامه',
  terms_of_use: 'شرایط و قوانین استفاده',
  faq: 'سوالات متداول',
  share: 'معرفی به دوستان',
  rate_us: 'ثبت امتیاز به برنامه',
  poshtibani_va_tablighat: 'پشتیبانی و تبلیغات',
  about_us: 'درباره ما',
  privacy_policy: 'حریم خصوصی',
  logout: 'خروج از حساب کاربری',
  logout_confirm: 'آیا می خواهید از حساب کاربری خود خارج شوید\u200c؟',
});
