/** The checksum of a barcode: from the right, digits have the weights 1 and 3, and the sum is a multiple of 10. */
const addsUp = (digits: string) =>
  [...digits].reduce((sum, digit, index) => sum + Number(digit) * ((digits.length - index) % 2 ? 1 : 3), 0) % 10 === 0;

/** Returns the EAN in a scanned or typed text, if it's valid. Some phones omit the leading 0 of American codes. */
export function productCode(text: string): string | undefined {
  const digits = text.replace(/\s/g, '');
  if (!/^(\d{8}|\d{12,13})$/.test(digits) || !addsUp(digits)) return undefined;
  return digits.length === 12 ? `0${digits}` : digits;
}
