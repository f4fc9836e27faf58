/**
 * Breaks a text only between its amounts, so that each stays on one line with its label and its currency. Where both of
 * two amounts bring a blank, only one is shown.
 */
export const wholeAmounts = (text: string) => text.replace(/ +/g, ' ').replace(/ (?=\d|تومان)/g, '\u00a0');
