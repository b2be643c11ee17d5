/** Multiplies a recipe's quantity: three times "3/4" is "2 - 1/4". */
export function multiplyFraction(fraction: string, factor: number): string {
  // A text without a slash is taken over 1, so "3" times 2 gives "6".
  const [numerator = 0, denominator = 1] = fraction.split('/').map((part) => Number.parseInt(part, 10));
  const product = numerator * factor;
  if (product % denominator === 0) return String(product / denominator);
  // Only a half is reduced: "1/4" twice is "1/2", but "3/4" twice is "1 - 2/4".
  if (product * 2 === denominator) return '1/2';
  if (product < denominator) return `${product}/${denominator}`;
  return `${Math.floor(product / denominator)} - ${product % denominator}/${denominator}`;
}
