const SHOWN = 2;

/** The first two pets, and the number of the others. In reverse order, as the last one is rendered on top. */
export function petStack<Pet>(pets: readonly Pet[]) {
  const shown = pets.slice(0, SHOWN).toReversed();
  const hidden = pets.length - shown.length;
  return { shown, hidden, width: 16 * (shown.length + (hidden > 0 ? 1 : 0) + 1) };
}
