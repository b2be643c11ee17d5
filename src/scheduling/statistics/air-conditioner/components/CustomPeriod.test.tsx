/*
 * Checks which period `CustomPeriod` reports for a new first day, by catching the props meant for
 * its date drawers.
 */
import type { ComponentProps } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import type { DateDrawer } from '@/_shared/blocks/option-drawer/DateDrawer';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import type { DayRange } from '@/services/model/records/statistics';
import { CustomPeriod } from './CustomPeriod';

/**
 * Hoisted because `vi.mock` is moved above the imports, where a plain constant wouldn't exist yet.
 */
const drawers = vi.hoisted(() => [] as ComponentProps<typeof DateDrawer>[]);
vi.mock('@/_shared/blocks/option-drawer/DateDrawer', () => ({
  DateDrawer: (drawer: ComponentProps<typeof DateDrawer>) => void drawers.push(drawer),
}));

afterEach(() => void vi.useRealTimers());

test('a first day beyond the last one begins a period up to today', () => {
  vi.useFakeTimers({ now: new Date('2026-03-20T12:00') });
  const onChange = vi.fn<(period: DayRange) => void>();
  drawOnce(createKuvStore(), <CustomPeriod period={{ from: '2026-01-01', to: '2026-01-10' }} onChange={onChange} />);
  const [first] = drawers;
  expect(first?.latest).toBe('2026-03-17');
  // 7 January is three days before the last day, which stays. 8 January is only two days before
  // it, so the period ends today, 20 March.
  for (const day of ['2026-01-07', '2026-01-08']) first?.onConfirm(day);
  expect(onChange.mock.calls).toEqual([
    [{ from: '2026-01-07', to: '2026-01-10' }],
    [{ from: '2026-01-08', to: '2026-03-20' }],
  ]);
});
