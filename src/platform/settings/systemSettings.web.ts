/*
 * A browser can't open settings screens, so `open` rejects.
 */
import { NotPossibleHere } from '../NotPossibleHere';
import type { SystemSettings } from './types';

export const systemSettings: SystemSettings = {
  canOpen: false,
  async open() {
    throw new NotPossibleHere();
  },
};
