/** The kind, the piece, and where it goes. */
export const STEP_COUNT = 3;
