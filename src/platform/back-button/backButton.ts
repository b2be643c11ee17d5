import type { BackButton } from './types';

/** On phones the navigation library handles the back button itself. */
export const backButton: BackButton = { follow: () => {}, cover: () => () => {}, addSteps: () => () => {} };
