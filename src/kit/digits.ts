/** Persian and Arabic digits as 0 to 9; everything else stays. */
export const toAsciiDigits = (text: string) => text.replace(/[۰-۹٠-٩]/g, (digit) => String(digit.charCodeAt(0) & 15));
