import type { Pages } from './types';

/** A phone's screen reader follows the pages itself. */
export function followPages(_pages: Pages) {}
