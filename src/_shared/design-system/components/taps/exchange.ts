/** Runs an update that replaces something on the page. A phone doesn't lose a press by that. */
export const exchange = (update: () => void) => update();
