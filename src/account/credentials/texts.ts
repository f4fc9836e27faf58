/**
 * Persian wording for the forms and code screens that change an e-mail address or a mobile number.
 * The general error text is shared, so both forms answer a 400 alike.
 */
const something_happened = 'خطایی رخ داده لطفا کمی صبر کنید و سپس دوباره تلاش کنید.';

/**
 * `set_email` is the title for a first address, and also the button's label when an address is
 * being changed.
 */
export const ChangeEmailDictionary = {
  set_email: 'ثبت ایمیل',
  change_email: 'تغییر ایمیل',
  email: 'ایمیل',
  new_email: 'ایمیل جدید',
  enter_ur_email: 'ایمیل خود را وارد کنید',
  enter_ur_new_email: 'ایمیل جدید خود را وارد کنید',
  something_happened,
  invalid_email: 'ایمیل وارد شده صحیح نمی باشد.',
  verify_email: 'تایید ایمیل',
  duplicate_email: 'این ایمیل قبلا ثبت شده است',
  enter_token: 'کد تایید ۵ رقمی ایمیلرا در کادر زیر وارد نمایید',
};

/**
 * `change_phone` and `invalid_token` have no counterpart above; the code screen for numbers takes
 * them as its `changeText` and `wrongText`.
 */
export const ChangePhoneNumberDictionary = {
  set_phone_number: 'ثبت شماره موبایل',
  change_phone_number: 'تغییر شماره موبایل',
  change_phone: 'تغییر شماره',
  phone_number: 'شماره موبایل',
  new_phone_number: 'شماره موبایل جدید',
  enter_ur_phone_number: 'شماره موبایل خود را وارد کنید',
  enter_ur_new_phone_number: 'شماره موبایل جدید خود را وارد کنید',
  something_happened,
  invalid_phone_number: 'شماره موبایل وارد شده صحیح نمی باشد.',
  verify_phone_number: 'تائید شماره موبایل',
  duplicate_phone_number: 'این شماره موبایل قبلا ثبت شده است',
  enter_token: 'کد تایید ۵ رقمی پیامک شده را در کادر زیر وارد نمایید',
  invalid_token: 'کد وارد شده صحیح نیست ',
};
