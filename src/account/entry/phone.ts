const number = /(0|\+98)?([ ]|,|-|[()]){0,2}9[0-9]([ ]|,|-|[()]){0,2}(?:[0-9]([ ]|,|-|[()]){0,2}){8}/;
const LENGTH = 11;

/** Whether a mobile number stands somewhere in the text. */
export const validatePhoneNumber = (text: string) => number.test(text);

/** What signing up and in take: the leading 0 may be missing. */
export const isPhoneNumber = (text: string) => text.trim().length <= LENGTH && validatePhoneNumber(text);

/** What everything else takes. */
export const isFullPhoneNumber = (text: string) => text.trim().length === LENGTH && validatePhoneNumber(text);
