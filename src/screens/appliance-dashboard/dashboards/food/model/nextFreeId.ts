/** An id for what is made in the demo, where no service gives one. */
export const nextFreeId = (taken: readonly { id?: string | number }[]) =>
  Math.max(0, ...taken.map(({ id }) => Number(id) || 0)) + 1;
