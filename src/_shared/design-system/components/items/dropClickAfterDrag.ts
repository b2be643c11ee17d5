/** On phones a drag already cancels the press. */
export const dropClickAfterDrag = (_view: unknown) => () => {};
