import { useSystemFontScale } from './useSystemFontScale';

/** The width or height of a frame that holds text: it grows with the system's font, and never shrinks. */
export const useTextSize = (size: number) => useSystemFontScale({ minScaleFactor: 1 }).scaledFontSize(size);
