/*
 * Tests the schedules page in a state where two active schedules share a room. The store is filled
 * with Winter and Summer, and an epic replaces the request: it records each change and answers
 * with success. The story then follows the note about shared rooms, which is hidden while a change
 * runs, appears afterwards, and goes once a schedule has been chosen.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { of } from 'rxjs';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { addTexts } from '@/app/core/translate';
import { requestEpic } from '@/app/frame/requestEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import type { WeeklySchedule } from '@/services/model/records/heatPump';
import { utilsSlice } from '@/services/state/utilsSlice';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { HeatPumpSchedulesScreen } from './HeatPumpSchedulesScreen';
import texts from './texts/en.json';

const { changeAtwSchedule, storeSchedule } = airToWaterSlice.actions;
const setChanging = (value: boolean) => loadersSlice.actions.setLoader({ loaderName: 'changeScheduleLoader', value });
/**
 * Records each requested change, so that the story can check their content and order.
 */
const asked = fn<(change: object) => void>();

/**
 * Builds an active schedule with one zone. The name doubles as SK, so the expected changes below
 * can refer to 'Winter' and 'Summer'.
 */
const schedule = (name: string, ...rooms: readonly string[]): WeeklySchedule => ({
  SK: name,
  name,
  active: true,
  days: [],
  zones: [{ zone1: { id: '1', zoneName: '', rooms: rooms.map((id) => ({ id, roomName: '', category: '' })) } }],
});

const meta = {
  component: HeatPumpSchedulesScreen,
  parameters: {
    slices: [appliancesSlice, demoSlice, notificationsSlice, popupsSlice, utilsSlice, loadersSlice, airToWaterSlice],
    epics: [
      requestEpic('leave', {
        on: changeAtwSchedule,
        call: (change) => {
          asked(change);
          return of({ status: 200, data: undefined });
        },
        // Returns the same end state for either change: Summer keeps only room 3, so no room is
        // shared any more.
        store: () => storeSchedule([schedule('Winter', '1', '2'), schedule('Summer', '3')]),
      }),
    ],
  },
  decorators: [asPage],
  beforeEach() {
    // The mock belongs to the module, so calls from an earlier run would otherwise be counted too.
    asked.mockClear();
    addTexts(texts);
    // Winter has been switched on, and its rooms are about to leave the other one.
    getStore().dispatch(setChanging(true));
    // Room 2 is in both schedules, which is what the note reports.
    getStore().dispatch(storeSchedule([schedule('Winter', '1', '2'), schedule('Summer', '2', '3')]));
  },
} satisfies Meta<typeof HeatPumpSchedulesScreen>;
export default meta;

/** Shown only once no change is under way, also to somebody who hasn't made one. */
export const AfterAFailure: StoryObj<typeof meta> = {
  async play() {
    // A function, because the page has to be searched again at each check.
    const note = () => screen.queryByText('Some rooms follow several schedules at once: Winter, Summer.');
    // Gives the note time to appear by mistake; its absence right after the first render would
    // prove little.
    await new Promise((resolve) => setTimeout(resolve, 1300));
    await expect(note()).toBeNull();
    getStore().dispatch(setChanging(false));
    await waitFor(() => expect(note()).not.toBeNull());

    await userEvent.click(screen.getByRole('button', { name: 'Choose a schedule' }));
    await userEvent.click(await screen.findByRole('radio', { name: 'Winter' }));
    await userEvent.click(screen.getByTestId('confirm-option'));
    await waitFor(() => expect(note()).toBeNull());
    // Winter has to be active before Summer gives up rooms. `leaving` holds all of Winter's rooms,
    // so '1' is there although Summer only has '2' and '3'.
    const changes = [
      { SK: 'Winter', active: true },
      { SK: 'Summer', leaving: ['1', '2'] },
    ];
    await waitFor(() => expect(asked.mock.calls).toEqual(changes.map((change) => [change])));
  },
};
