import { buildWebIfNeeded } from '../build.mjs';

/** The global setup of the end-to-end tests: builds the app, unless KUV_APP contains the URL of a running one. */
export const setup = () => (process.env.KUV_APP ? undefined : buildWebIfNeeded());
