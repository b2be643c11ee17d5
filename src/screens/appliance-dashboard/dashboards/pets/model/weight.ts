/** Splits a weight in grams into whole kilograms and tenths, for the two wheels. */
export function weightParts(grams: number) {
  const kilograms = grams / 1000;
  const kg = Math.floor(kilograms);
  return { kg, hg: Math.round((kilograms - kg) * 10) };
}

export const gramsOf = ({ kg, hg }: { kg: number; hg: number }) => kg * 1000 + hg * 100;
