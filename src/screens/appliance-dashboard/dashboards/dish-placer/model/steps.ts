/** Category, item and position. */
export const STEP_COUNT = 3;
