/** The same word typed on different keyboards reads the same: letters, digits, joiners and blanks. */
export const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/[يى]/g, 'ی')
    .replace(/ك/g, 'ک')
    .replace(/[أإآ]/g, 'ا')
    .replace(/[۰-۹]/g, (digit) => String(digit.charCodeAt(0) - 0x6f0))
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x660))
    .replace(/[\u200b-\u200f]/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();

/** Whether a text holds every one of the typed words. */
export function holdsWords(text: string, typed: string) {
  const words = plain(typed).split(/[\s,،]+/);
  return words.every((word) => text.includes(word));
}
