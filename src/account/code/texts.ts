/**
 * Persian texts shared by the code screens and the resend row.
 */
export const VerificationDictionary = {
  code_resent: 'کد تائید مجددا برای شما ارسال شد.',
  verify_email: 'تایید ایمیل',
  verify_number: 'تایید شماره موبایل',
  emailed: 'ایمیل شده ',
  smsed: 'پیامک شده ',
  email: 'ایمیل',
  number: 'شماره',
  invalid_token: ' کد وارد شده صحیح نیست ',
  resend: 'ارسال مجدد کد ',
};

/**
 * `smsed` ends in a space, so none follows it here.
 */
export const smsInstruction = `کد تایید ۵ رقمی ${VerificationDictionary.smsed}را در کادر زیر وارد نمایید`;
