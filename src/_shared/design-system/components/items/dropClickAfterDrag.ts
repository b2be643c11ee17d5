/** On a phone a drag cancels the press by itself. */
export const dropClickAfterDrag = (_view: unknown) => () => {};
