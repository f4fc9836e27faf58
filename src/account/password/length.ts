/** Blanks around a password are not sent, and do not count. */
export const isPasswordLongEnough = (password: string) => password.trim().length >= 6;
