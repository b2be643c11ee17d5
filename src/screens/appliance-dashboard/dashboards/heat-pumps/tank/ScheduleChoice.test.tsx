/*
 * Checks when the schedule choice tells that another schedule couldn't be switched off. It renders
 * the component once with two schedules and looks for the note's title in the output.
 */
import type { PropsWithChildren } from 'react';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { utilsSlice } from '@/services/state/utilsSlice';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { ScheduleChoice } from './ScheduleChoice';

// Every leave counts as failed here, so only the schedules' own state decides whether the note
// appears.
vi.mock('../schedules/useLeaving', () => ({ useLeaving: () => ({ outcome: false, isSaving: false }) }));
// Reduces the frame to its children, where the notes are.
vi.mock('@/_shared/design-system/components/page/PageFrame', () => ({
  PageFrame: ({ children }: PropsWithChildren) => children,
}));

test.each([
  [true, true],
  // It has been switched off by hand since.
  [false, false],
])('a former schedule that couldn’t be switched off (on: %s) is told: %s', (isOtherOn, isTold) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [airToWaterSlice, utilsSlice] }]);
  // The first schedule is always on. With the second on too, 2 run and the note is due; with it
  // off, 1 runs and the failure no longer matters.
  const schedules = [true, isOtherOn].map((active, index) => ({ SK: `${index}`, name: `${index}`, active, days: [] }));
  const page = { status: undefined, onRetry: () => undefined };
  const choice = <ScheduleChoice schedules={schedules} active={schedules[0]} page={page} onShow={() => {}} />;
  expect(drawOnce(store, choice).includes('Not saved title')).toBe(isTold);
});
