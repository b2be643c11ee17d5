/*
 * Checks the remaining time on the end time button just before and just after the unit is due to
 * switch off. Each case sets the clock, fills a store and draws the button once.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { EndTimeButton } from './EndTimeButton';

afterEach(() => void vi.useRealTimers());

test.each([
  ['18:29:50', '1m'],
  ['18:30:10', '0m'],
])('at %s a unit that switches off at 18:30 has %s left, not another day', (time, left) => {
  // Only Date is faked, so real timers keep running. The time has no zone and is read as local
  // time.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(`2026-01-10T${time}`) });
  addTexts({ 'AC.DASHBOARD.OFF_AT': 'Off in {{left}}.' });
  const store = createKuvStore();
  // Epics are left out, so dispatched actions start no side effects from them.
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  store.dispatch(
    airConditionerSlice.actions.storeGroupProgramSchedule({ scheduledGroupProgramEnd: [{ end: '18:30' }] }),
  );
  expect(drawOnce(store, <EndTimeButton />)).toContain(`Off in ${left}.`);
});
