/*
 * Looks up a cellar's last programs by its address and falls back to an empty record.
 */
import type { AppState } from '@/app/core/AppState';
import { utilsSlice } from '@/services/state/utilsSlice';
import type { LastPrograms } from '../model/lastPrograms';

/**
 * Shared, so repeated reads without an entry return the same reference.
 */
const NONE: LastPrograms = {};

export const getLastPrograms = (state: AppState, macAddress: string): LastPrograms =>
  (utilsSlice.selectors.getWcLastProgramsSelector(state)[macAddress] as LastPrograms | undefined) ?? NONE;
