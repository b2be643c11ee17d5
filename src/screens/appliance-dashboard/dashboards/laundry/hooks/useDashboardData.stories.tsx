/*
 * Checks that the dashboard's data hook asks again for the eco delay start offer when the
 * dashboard is back from below another appliance's page. An epic stands in for the backend and
 * answers each request with a number one higher than before. The component prints that number from
 * the store, so the text on screen tells how often the hook has asked.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Text } from 'react-native';
import { screen } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getDashboardFacts } from '../state/dashboardFacts';
import { washingSlice } from '../state/washingSlice';
import { useDashboardData } from './useDashboardData';

const { storeAppliances, setActiveApplianceId } = appliancesSlice.actions;
const { setEcoStartDelayAppliances } = configSlice.actions;

const Dashboard = restsUnderOther(() => {
  const offer = useAppSelector(configSlice.selectors.getEcoStartDelayAppliances);
  // The facts are read straight from the store at each render; only the offer above is subscribed
  // to.
  useDashboardData(getDashboardFacts(getStore().getState(), 'own'));
  return <Text>{`offer ${String(offer?.slotsSuggested)}`}</Text>;
});

let answers: number;

const meta = {
  title: 'Laundry/Data of the open dashboard',
  component: Dashboard,
  parameters: {
    slices: [appliancesSlice, configSlice, maintenanceSlice, washingSlice],
    epics: [
      defineEpic('answer', washingSlice.actions.getEcoDelayStart, 'latest', () => [
        setEcoStartDelayAppliances({ slotsSuggested: (answers += 1) }),
      ]),
    ],
  },
  decorators: [asPage],
  beforeEach() {
    // Without the reset, a second run in the same session would count on from the first, and
    // `offer 1` would never appear.
    answers = 0;
    getStore().dispatch(storeAppliances([{ macAddress: 'own', applianceTypeName: 'DW' }]));
    getStore().dispatch(setActiveApplianceId('own'));
  },
} satisfies Meta<typeof Dashboard>;
export default meta;

/** The store has only one appliance's offer of eco delay start. */
export const IsReadAgainAfterAnotherAppliancesPage: StoryObj<typeof meta> = {
  async play() {
    await visitOther(await screen.findByText('offer 1'));
    // Only a second request can bring the number to 2.
    await screen.findByText('offer 2');
  },
};
