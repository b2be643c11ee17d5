import { buildWebIfNeeded } from '../build.mjs';

/** Vitest's global setup for the journeys: they run in the built app, unless KUV_APP names one that is running. */
export const setup = () => (process.env.KUV_APP ? undefined : buildWebIfNeeded());
