/*
 * Draws one schedule's entry with a real store and checks which requests it sends, in which order,
 * and what it shows after a failure. The mocked hook records the requests in `service`, while the
 * mocked row and dialog draw nothing and hand their callbacks to `page`. A test sets up `service`,
 * draws, and then calls these callbacks as a user would.
 */
import type { Action } from '@reduxjs/toolkit';
import type { ComponentProps } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import type { ScheduleRow } from '@/_shared/blocks/schedule/ScheduleRow';
import type { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { WeeklySchedule } from '@/services/model/records/heatPump';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { leave } from '../thermostats/state/suspension';
import { ScheduleEntry } from './ScheduleEntry';

const { actions } = airToWaterSlice;

/** The service saves this many changes, and then the network is lost. */
const service = vi.hoisted(() => ({ saves: 0, sent: [] as Action[], failures: [] as boolean[] }));
/**
 * Hoisted like `service`, because the mock factories run before the rest of the module and
 * couldn't reach an ordinary constant.
 */
const page = vi.hoisted(() => ({ toggle: (_: boolean) => {}, state: '', answer: (_: boolean) => {} }));

vi.mock('@/scheduling/useScheduleChange', () => ({
  // Each call of the hook takes the next entry of `failures`, so a test lists them in the order in
  // which the entry calls it.
  useScheduleChange: (): ReturnType<typeof useScheduleChange> => ({
    isSaving: false,
    isSaved: false,
    hasFailed: service.failures.shift() ?? false,
    outcome: undefined,
    // Counts the request just recorded: with one save the first request calls `next`, and the
    // second is sent but goes no further.
    submit(change, _, next) {
      service.sent.push(change);
      if (service.sent.length <= service.saves) next?.();
    },
  }),
}));
vi.mock('@/_shared/blocks/schedule/ScheduleRow', () => ({
  ScheduleRow({ toggle }: ComponentProps<typeof ScheduleRow>) {
    page.toggle = toggle!.onChange;
    page.state = toggle!.state ?? '';
    return null;
  },
}));
vi.mock('@/_shared/blocks/question-dialog/QuestionDialog', () => ({
  QuestionDialog({ onAnswer }: { onAnswer: typeof page.answer }) {
    page.answer = onAnswer;
    return null;
  },
}));

const forWater = (SK: string, active: boolean): WeeklySchedule => ({
  SK,
  name: `Schedule ${SK}`,
  active,
  days: [],
  isWaterTank: true,
});
/**
 * Has the same room in every schedule, which makes any two of them compete for it.
 */
const schedule = (SK: string, active: boolean): WeeklySchedule => ({
  ...forWater(SK, active),
  isWaterTank: false,
  zones: [{ zone1: { id: '1', zoneName: '', rooms: [{ id: '1', roomName: '', category: '' }] } }],
});

function draw(shown: WeeklySchedule, present = schedule('a', true)) {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [airToWaterSlice] }]);
  store.dispatch(actions.storeSchedule([present, shown]));
  return drawOnce(store, <ScheduleEntry schedule={shown} />);
}

// Changes the object in place, as the mocks hold on to it.
beforeEach(() => void Object.assign(service, { saves: 0, sent: [] }));

// Switching on comes first. If that request is lost, schedule a still has the room; if the second
// one is lost, the room is in both.
test.each([0, 1])('a room is never without a schedule if the network is lost after %s requests', (saves) => {
  service.saves = saves;
  draw(schedule('b', false));
  page.answer(true);
  const requests = [actions.changeAtwSchedule({ SK: 'b', active: true }), leave(schedule('a', true), '1')];
  expect(service.sent).toEqual(requests.slice(0, saves + 1));
});

test('a tank follows one schedule: the former one is switched off after the new one is on', () => {
  service.saves = 2;
  draw(forWater('b', false), forWater('a', true));
  page.toggle(true);
  const change = (SK: string, active: boolean) => actions.changeAtwSchedule({ SK, macAddress: undefined, active });
  expect(service.sent).toEqual([change('b', true), change('a', false)]);
});

// The failed switch-off matters only while the other schedule is still on in the store.
test.each([
  [true, 'failed'],
  // It has been switched off by hand since.
  [false, ''],
])('a schedule that may still run beside another one (on: %s) says so', (isOtherOn, state) => {
  // This one is on, but the former one couldn't be switched off.
  service.failures = [false, true];
  draw(forWater('b', true), forWater('a', isOtherOn));
  expect(page.state).toBe(state);
});
