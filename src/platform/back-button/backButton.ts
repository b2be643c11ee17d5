import type { BackButton } from './types';

/** On phones the navigation library follows it by itself. */
export const backButton: BackButton = { follow: () => {} };
