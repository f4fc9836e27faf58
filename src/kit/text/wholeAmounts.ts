/** Breaks a text only between its amounts, so that each stays on one line with its label and its currency. */
export const wholeAmounts = (text: string) => text.replace(/ (?=\d|تومان)/g, '\u00a0');
