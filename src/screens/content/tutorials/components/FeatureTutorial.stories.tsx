/*
 * Shows the feature tutorials of several appliances and checks when they stay away: once they are
 * done, in the demo, and while something runs. One story replaces the memory of finished tutorials
 * through the context; the others change the store while a tutorial is open. Those wait for the
 * tutorial first, as its absence would otherwise prove nothing.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { TutorialsContext } from '@/app/frame/tutorials/useTutorials';
import { demoSlice } from '@/appliances/state/demoSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ACTutorials } from '@/screens/appliance-dashboard/dashboards/climate/tutorials/ACTutorials';
import { WASHTutorials } from '@/screens/appliance-dashboard/dashboards/laundry/tutorials/WASHTutorials';
import { MWTutorials } from '@/screens/appliance-dashboard/dashboards/ovens/tutorials/MWTutorials';
import { TVTutorial } from '@/screens/appliance-dashboard/dashboards/tv/tutorials/TVTutorial';
import { utilsSlice } from '@/services/state/utilsSlice';

const done = [{ name: 'MW_Dashboard_tutorial', tutorialDone: true }];
/**
 * `setTutorialDone` records its calls but leaves `done` unchanged, and `subscribe` never reports
 * anything. A tutorial that closes with this memory therefore doesn't owe it to an updated list.
 */
const memory = { getDoneTutorials: () => done, setTutorialDone: fn(async () => {}), subscribe: () => () => {} };

export default { title: 'Content/Feature tutorials' } satisfies Meta;

export const Microwave: StoryObj = { render: () => <MWTutorials isVisible /> };

export const AirConditioner: StoryObj = { render: () => <ACTutorials isVisible type="dashboard" /> };

export const OnlyWhatIsNew: StoryObj = {
  render: () => (
    <TutorialsContext value={memory}>
      <MWTutorials isVisible />
      <WASHTutorials isVisible type="smart_solar" />
    </TutorialsContext>
  ),
  play: async () => {
    await screen.findByRole('dialog', { name: 'Energy has cheap hours' });
    // Two tutorials are mounted, but the microwave's is in `done`, so just the one for washing may
    // be there.
    await expect(screen.getAllByTestId('tutorial')).toHaveLength(1);
    await userEvent.click(screen.getByRole('button', { name: 'Close' }));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    // Comparing all calls checks three things at once: that the end is stored, only once, and
    // under the key that belongs to the type `smart_solar`.
    await expect(memory.setTutorialDone.mock.calls).toEqual([['WASH_smart_solar']]);
  },
};

export const OffInTheDemo: StoryObj = {
  parameters: { slices: [demoSlice, utilsSlice] },
  render: () => <TVTutorial isVisible />,
  play: async () => {
    const { dispatch } = getStore();
    await screen.findByTestId('tutorial');
    dispatch(demoSlice.actions.setDemo(true));
    dispatch(utilsSlice.actions.setShowTutorialsDemoMode(false));
    // Waits, because the tutorial goes away in a render after the dispatches and may need time to
    // close.
    await waitFor(() => expect(screen.queryByTestId('tutorial')).toBeNull());
  },
};

export const NotAboveAStop: StoryObj = {
  parameters: { slices: [appliancesSlice] },
  render: () => <MWTutorials isVisible />,
  play: async () => {
    const { dispatch } = getStore();
    const { setActiveApplianceId, storeAppliances, storeApplianceStatus } = appliancesSlice.actions;
    await screen.findByTestId('tutorial');
    // The address 'own' ties the three actions together: it names the stored appliance, makes it
    // the active one and gives it the status.
    dispatch(storeAppliances([{ macAddress: 'own', applianceTypeName: 'MW' }]));
    dispatch(setActiveApplianceId('own'));
    // This is the step that makes the active appliance busy; until then the tutorial may stay.
    dispatch(storeApplianceStatus({ macAddress: 'own', status: 'COOKING' }));
    await waitFor(() => expect(screen.queryByTestId('tutorial')).toBeNull());
  },
};
