/** Each digit counts once or three times, from the right; with the check digit the sum is a round number. */
const addsUp = (digits: string) =>
  [...digits].reduce((sum, digit, index) => sum + Number(digit) * ((digits.length - index) % 2 ? 1 : 3), 0) % 10 === 0;

/** An EAN from what was read or typed, if it is one. Some phones leave out the 0 before an American code. */
export function productCode(text: string): string | undefined {
  const digits = text.replace(/\s/g, '');
  if (!/^(\d{8}|\d{12,13})$/.test(digits) || !addsUp(digits)) return undefined;
  return digits.length === 12 ? `0${digits}` : digits;
}
