import type { TestProject } from 'vitest/node';
import { buildWeb } from '../build.mjs';
import { announce } from './slowWork';

/** The global setup of the end-to-end tests: builds the app, unless KUV_APP contains the URL of a running one. */
export const setup = (project: TestProject) =>
  announce('webBuild', async () => process.env.KUV_APP || buildWeb(), project);
