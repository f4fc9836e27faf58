/**
 * Holds the Persian texts of the password screens. ForgotPassword and ResetPassword share the
 * first dictionary, as they are two steps of one task.
 */
export const ForgotPasswordDictionary = {
  forget_password: 'فراموشی رمز عبور',
  invalid_phone_number: 'شماره موبایل وارد شده صحیح نمی باشد.',
  phone_number: 'شماره موبایل',
  enter_ur_phone_number: 'شماره موبایل خود را وارد کنید',
  recover_password: 'بازیابی رمز عبور',
  try_later: 'لطغا دقایقی دیگر مجددا تلاش کنید',
  set_new_password: 'تعیین رمز عبور جدید',
  password: 'رمز عبور',
  enter_ur_password: 'رمز عبور خود را وارد کنید',
  token: 'کد',
  change_password: 'تغییر رمز عبور',
  invalid_token: 'کد وارد شده صحیح نیست',
};

/**
 * Here change_password is the screen title and change_password_label the button, whereas in the
 * dictionary above change_password is a button.
 */
export const UpdatePasswordDictionary = {
  change_password: 'تغییر رمز عبور ثابت',
  current_password: 'رمز عبور ثابت فعلی ',
  enter_ur_current_password: 'رمز عبور ثابت فعلی خود را وارد کنید',
  new_password: 'رمز عبور ثابت  جدید',
  enter_ur_new_password: 'کلمه عبور خود را وارد کنید',
  change_password_label: 'تغییر رمز عبور',
  wrong_current_password: 'رمز عبور فعلی شما اشتباه است.',
};

/**
 * Shown for a new password by PasswordForm and for the current one by UpdatePassword.
 */
export const short_password = 'رمز شما عبور کوتاه تر از شش کاراکتر است';
