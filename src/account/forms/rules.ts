const number = /(0|\+98)?([ ]|,|-|[()]){0,2}9[0-9]([ ]|,|-|[()]){0,2}(?:[0-9]([ ]|,|-|[()]){0,2}){8}/;
const NUMBER_LENGTH = 11;

/** Whether the text contains a mobile number. */
export const validatePhoneNumber = (text: string) => number.test(text);

/** The rule for signing up and signing in, where the leading 0 may be missing. */
export const isPhoneNumber = (text: string) => text.trim().length <= NUMBER_LENGTH && validatePhoneNumber(text);

/** The rule for all other forms. */
export const isFullPhoneNumber = (text: string) => text.trim().length === NUMBER_LENGTH && validatePhoneNumber(text);

const onlyNumber = new RegExp(`^${number.source}$`);

/** The rule for a number that other users will call: the text may contain nothing else. */
export const isOnlyPhoneNumber = (text: string) => isFullPhoneNumber(text) && onlyNumber.test(text);

/** Spaces around a password are not sent, so they do not count. */
export const isPasswordLongEnough = (password: string) => password.trim().length >= 6;

const letters = '\\u0600-\\u065F\\u066A-\\u06EF\\u06FA-\\u06FFa-zA-Z\\u200C';
const newName = new RegExp(`^[${letters} ]*$`);
const changedName = new RegExp(`^[${letters} ]+[${letters}_-]*$`);

/** Whether a new member's first name or surname holds letters only, and more than one of them. */
export const isNewName = (name: string) => newName.test(name) && name.length !== 1;

/** The rule for changing a name: its last part may also have hyphens. */
export const isChangedName = (name: string) => changedName.test(name);
