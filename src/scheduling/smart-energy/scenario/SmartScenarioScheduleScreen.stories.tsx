/*
 * Two stories of the scenario page that also test it. Before each, the store gets a washer, which
 * is the open appliance, an inverter and a COTTON scenario. The page shows its form only after the
 * list of presets has been replaced since it was mounted, so each story brings about such a
 * replacement: one by storing a list directly, the other by answering the page's own request.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { of } from 'rxjs';
import { expect, spyOn, waitFor } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { frame } from '@/app/frame/register';
import { AppliancesMicroservice } from '@/appliances/AppliancesMicroservice';
import { appliancesEndpoints } from '@/appliances/model/appliancesEndpoints';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { energyEpics } from '@/screens/appliance-dashboard/dashboards/energy/energyEpics';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';
import { demandShape } from '@/services/demandShape';
import { utilsSlice } from '@/services/state/utilsSlice';
import { SmartScenarioScheduleScreen } from './SmartScenarioScheduleScreen';

/**
 * Each call builds a new list with a single active scenario for the washer.
 */
const plan = (programName: string) =>
  energySlice.actions.storeInverterPresets([{ isActive: true, command: { macAddress: 'washer', programName } }]);

const meta = {
  component: SmartScenarioScheduleScreen,
  parameters: { slices: [appliancesSlice, demoSlice, energySlice, notificationsSlice, popupsSlice, utilsSlice] },
  decorators: [asPage],
  beforeEach() {
    const { dispatch } = getStore();
    const appliances = [
      { macAddress: 'washer', applianceTypeName: 'WM' as const },
      { macAddress: 'inverter', applianceTypeName: 'IN' as const },
    ];
    dispatch(appliancesSlice.actions.storeAppliances(appliances));
    dispatch(appliancesSlice.actions.setActiveApplianceId('washer'));
    dispatch(plan('COTTON'));
  },
} satisfies Meta<typeof SmartScenarioScheduleScreen>;
export default meta;

/** Saving the scenario that was known before would replace it unseen. */
export const ChangedOnAnotherPhone: StoryObj<typeof meta> = {
  async play({ canvas }) {
    // Play runs after the page has rendered, so COTTON is the list it started with and WOOL the
    // one that arrives later. The form must show the later one.
    getStore().dispatch(plan('WOOL'));
    await expect(await canvas.findByTestId('scenario-program')).toHaveTextContent('WOOL');
  },
};

/** A service may leave out an empty list, each time anew. */
export const FirstScenario: StoryObj<typeof meta> = {
  parameters: {
    slices: [...(frame.slices ?? []), ...meta.parameters.slices],
    epics: energyEpics,
  },
  async beforeEach() {
    const { holds } = appliancesEndpoints.retrieveInverterPresets;
    // The reply lacks the list. Every subscription sends it through demandShape again, so each
    // request gets its own result.
    const answer = of({ status: 200, data: {} }).pipe(demandShape(holds));
    spyOn(AppliancesMicroservice, 'retrieveInverterPresets').mockReturnValue(answer as never);
    getStore().dispatch(energySlice.actions.retrieveInverterPresets({ inverterMacAddress: 'inverter' }));
    // Waiting for the empty list makes sure that the page starts with one empty list and then
    // receives another. Without it the page could start with COTTON, and the case of two equal
    // lists would go untested.
    await waitFor(() => expect(energySlice.selectors.getInverterPresets(getStore().getState())).toEqual([]));
  },
  async play({ canvas }) {
    // The program row is part of the form, so finding it shows that the loading page has gone.
    await canvas.findByTestId('scenario-program');
  },
};
