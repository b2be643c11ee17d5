/*
 * Plays through saving a sleep schedule that overlaps the diffuser's, with a visit to another
 * purifier's page while the question is open. Spies stand in for the service: reading answers
 * late, and sending is only recorded. The story passes if the confirmed request has the times and
 * the address of the first purifier.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { delay, NEVER, of } from 'rxjs';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { CronMicroservice } from '@/services/clients/CronMicroservice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { airPurifierEpics } from '../airPurifierEpics';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { SleepModeScheduleScreen } from './SleepModeScheduleScreen';

const Page = restsUnderOther(SleepModeScheduleScreen);

const meta = {
  title: 'Air purifiers/Sleep schedule',
  component: Page,
  parameters: {
    slices: [airPurifierSlice, appliancesSlice, demoSlice, popupsSlice, utilsSlice],
    epics: airPurifierEpics,
  },
  decorators: [asPage],
} satisfies Meta<typeof Page>;
export default meta;

/**
 * Overlaps the diffuser's slot below from 14:00 to 15:00 on day 0, so that saving opens the
 * question instead of sending at once.
 */
const nap = { start: '13:00', end: '15:00', days: [0] };
const stored = { sleepMode: [nap], aromaDiffuser: { start: '14:00', end: '16:00', days: [0] } };

/** A notice has opened another purifier's page above the question. */
export const SavesItsOwnTimesAfterAnotherPurifiersPage: StoryObj<typeof meta> = {
  async play() {
    // It takes a moment, in which a "yes" mustn't be about other times.
    const answer = of({ status: 200, data: { payload: stored } }).pipe(delay(300));
    // Both spies are set before the appliance is made active, so that what follows from it reaches
    // them.
    spyOn(CronMicroservice, 'getScheduledDataAP').mockReturnValue(answer);
    // Never emits or completes, so the save stays pending. Only the call itself is checked.
    const send = spyOn(CronMicroservice, 'sendScheduleAP').mockReturnValue(NEVER);
    getStore().dispatch(appliancesSlice.actions.setActiveApplianceId('own'));
    await userEvent.click(await screen.findByTestId('save'));
    await visitOther(await screen.findByRole('button', { name: 'Save anyway' }));
    // Looked up again after the visit, as the earlier element may be gone. `findByRole` retries,
    // which leaves time for the delayed reading.
    await userEvent.click(await screen.findByRole('button', { name: 'Save anyway' }));
    await waitFor(() => expect(send).toHaveBeenCalledWith(expect.objectContaining({ ...nap, macAddress: 'own' })));
  },
};
