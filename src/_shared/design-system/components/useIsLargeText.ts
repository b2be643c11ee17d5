import { useSystemFontScale } from './useSystemFontScale';

/** The system's font scale from which on things that stand beside each other need a line each. */
const LARGE_TEXT = 1.3;

export const useIsLargeText = () => useSystemFontScale().fontScale > LARGE_TEXT;
