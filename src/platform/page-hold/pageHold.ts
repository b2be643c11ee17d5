/*
 * `begin` still returns a function, so callers end a hold the same way everywhere.
 */
import type { PageHold } from './types';

export const pageHold: PageHold = { begin: () => () => {}, release() {}, reload() {} };
