/*
 * Has no check to offer in a browser: `enable` reports false, and `confirm` agrees without a
 * question.
 */
import type { Biometrics } from './types';

export const biometrics: Biometrics = {
  isAvailable: () => false,
  enable: async () => false,
  confirm: async () => true,
  disable: async () => {},
};
