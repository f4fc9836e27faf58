const letters = /^[\u0600-\u065F\u066A-\u06EF\u06FA-\u06FFa-zA-Z \u200C]*$/;

/** Whether a first name or a surname holds letters only, and more than one of them. */
export const isNameValid = (name: string) => letters.test(name) && name.length !== 1;
