/** What the two wheels show for a weight in grams: whole kilograms, and the rest in tenths. */
export function weightParts(grams: number) {
  const kilograms = grams / 1000;
  const kg = Math.floor(kilograms);
  return { kg, hg: Math.round((kilograms - kg) * 10) };
}

export const gramsOf = ({ kg, hg }: { kg: number; hg: number }) => kg * 1000 + hg * 100;
