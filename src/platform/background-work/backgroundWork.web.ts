/*
 * Does nothing in a browser: `isUnderWay` stays false even after `begin`.
 */
import type { BackgroundWork } from './types';

export const backgroundWork: BackgroundWork = { begin: () => () => {}, isUnderWay: () => false };
