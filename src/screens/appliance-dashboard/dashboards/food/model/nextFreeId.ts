/** The id for a new record in the demo, where no service assigns one. */
export const nextFreeId = (taken: readonly { id?: string | number }[]) =>
  Math.max(0, ...taken.map(({ id }) => Number(id) || 0)) + 1;
