/*
 * Pins down, in types alone, that parameter and phase names are closed sets: real names must fit
 * and misspelt ones must not, which would fail if a type widened to `string`.
 */
import { expectTypeOf, test } from 'vitest';
import type { ShadowParameters } from './Appliance';
import type { appliancesSlice } from '../state/appliancesSlice';
import type { PhaseRow } from './phases/phaseRows';

// These tests only fail in the type check of `npm run check`.

test('a parameter that no subsystem has named is none', () => {
  expectTypeOf<'machMode' | 'TDmachMode' | 'prCodeZ3'>().toExtend<keyof ShadowParameters>();
  expectTypeOf<'machMod'>().not.toExtend<keyof ShadowParameters>();
  // The conditions of phase rows are checked separately, as they have a type of their own.
  expectTypeOf<'machMod'>().not.toExtend<keyof PhaseRow['when']>();
});

test('a phase that no family has is none', () => {
  type Stored = ReturnType<typeof appliancesSlice.selectors.getStatusOf>;
  expectTypeOf<'WASHING' | 'BACK_TO_DOCK'>().toExtend<Stored>();
  expectTypeOf<'WASHNIG'>().not.toExtend<Stored>();
  expectTypeOf<'WASHNIG'>().not.toExtend<PhaseRow['phase']>();
});
