/*
 * Checks that a chosen level of dirt keeps its chip even when no program has that level.
 */
import { beforeAll, expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { speakEnglish } from '../../engine/test/speakEnglish';
import type { ProgramFilters } from '../../model/ProgramFilters';
import { Filtering } from './Filtering';

beforeAll(speakEnglish);

test('a filter for dirt that no program of the tab has can be taken back', () => {
  // The list of programs is empty, so level 3 can only come from the filters themselves.
  const filters = { programIntensity: '3' } as ProgramFilters;
  const page = drawOnce(createKuvStore(), <Filtering programs={[]} filters={filters} onChange={() => {}} />);
  expect(page).toContain('Heavy');
});
