/** A cellar's shelves from top to bottom. */
export const positionData = Array.from({ length: 8 }, (_, index) => ({
  value: String(index + 1),
  title: `WC.POSITIONS.SHELF_${index + 1}`,
}));
