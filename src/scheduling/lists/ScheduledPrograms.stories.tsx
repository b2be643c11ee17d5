/*
 * Plays two switches being changed at the same time against a simulated service. The clicks
 * dispatch edits, the epic holds each one until `answer$` emits, and the outcome then reaches the
 * rows through the store. One emission answers both waiting calls, refusing the first schedule and
 * accepting the second.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { map, Subject, take } from 'rxjs';
import { expect, userEvent, waitFor } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { scheduleSlice } from '../state/scheduleSlice';
import { ScheduledPrograms } from './ScheduledPrograms';

const { editScheduledProgram, storeScheduleProgram } = scheduleSlice.actions;

/** Emits when the service answers. */
const answer$ = new Subject<void>();

/**
 * The index serves as id and shifts the hour: `schedules(true, false)` gives id 0 at 6:00 switched
 * on and id 1 at 7:00 switched off. The different hours keep the rows in the order of their ids.
 */
const schedules = (...active: readonly boolean[]) =>
  active.map((isActive, id) => ({ id, hours: 6 + id, minutes: 0, programName: 'PROGRAMS.WH.NORMAL', isActive }));

const meta = {
  component: ScheduledPrograms,
  parameters: {
    slices: [appliancesSlice, demoSlice, notificationsSlice, popupsSlice, utilsSlice, scheduleSlice],
    epics: [
      // The first schedule can't be changed.
      requestEpic('edit', {
        on: editScheduledProgram,
        order: 'sideBySide',
        // A plain subject doesn't replay, so a call must already be subscribed when the answer
        // comes. `take(1)` then completes it.
        call: ({ id }) =>
          answer$.pipe(
            take(1),
            map(() => {
              if (id === 0) throw new Error('refused');
              return { status: 200, data: undefined };
            }),
          ),
        // Stores the list as it is after both answers: id 0 still on, id 1 off.
        store: () => storeScheduleProgram(schedules(true, false)),
      }),
    ],
  },
  decorators: [asPage],
  // Both start switched on, so the clicks switch them off, which never opens the conflict
  // question.
  beforeEach: () => void getStore().dispatch(storeScheduleProgram(schedules(true, true))),
} satisfies Meta<typeof ScheduledPrograms>;
export default meta;

/** Each shows the wish while it waits, and then what the service has made of it. */
export const TwoSwitchedAtOnce: StoryObj<typeof meta> = {
  async play({ canvas }) {
    const switches = () => canvas.getAllByRole('switch');
    const states = () =>
      switches().map((one) => [one.getAttribute('aria-checked'), one.getAttribute('aria-busy')].join(' '));
    for (const one of switches()) await userEvent.click(one);
    // Both must be waiting before the answer is emitted, or a call that subscribes later would
    // miss it.
    await waitFor(() => expect(states()).toEqual(['false true', 'false true']));
    answer$.next();
    // The refused switch falls back to its stored position, on, while the accepted one stays off,
    // and neither is busy any more.
    await waitFor(() => expect(states()).toEqual(['true false', 'false false']));
  },
};
