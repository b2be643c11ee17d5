/** The longest side of a kept photo in pixels. The small print of a whole page has to stay readable. */
export const LONGEST_SIDE = 2000;
