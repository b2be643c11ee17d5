import { buildWebIfNeeded } from '../build.mjs';

/** Vitest's global setup for the journeys: they run in the built app. */
export const setup = () => buildWebIfNeeded();
