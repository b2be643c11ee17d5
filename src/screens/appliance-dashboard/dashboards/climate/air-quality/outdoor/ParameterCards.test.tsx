/*
 * Measures birch alone, at 0, and expects one "No pollen" rather than four, since a kind without a
 * reading must not be called absent.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { ParameterCards } from './ParameterCards';

test('only pollen that was measured is said to be absent', () => {
  const air = { livePollen: { values: { birch: { value_gpm: 0 } } } };
  const page = drawOnce(createKuvStore(), <ParameterCards type="POLLEN" air={air} profile={undefined} />);
  expect(page.match(/No pollen/g)).toHaveLength(1);
});
