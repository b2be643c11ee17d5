/*
 * Checks that a running program can be stopped from the dashboard at each stage, and that a
 * question already open survives a short loss of connection. One play function serves both the
 * oven and the washer-dryer, with their own statuses as args; the recipe page has a story with its
 * own. The plays write the appliance's state directly into the store and then look at the buttons
 * and at the command under way.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { shallowEqual } from 'react-redux';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import type { Phase } from '@/appliances/model/phases/Phase';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { useReach } from '../../../components/useReach';
import { CycleButtons } from '../../laundry/header/CycleButtons';
import { RecipeFoot } from '../../cooking/detail/start/RecipeFoot';
import { useRecipeFacts } from '../../cooking/detail/useRecipeFacts';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { getDashboardFacts } from '../../laundry/state/dashboardFacts';
import { washingSlice } from '../../laundry/state/washingSlice';
import { CookingControls } from './CookingControls';

const { actions, selectors } = appliancesSlice;
const macAddress = 'own';

/**
 * The status at work and the one without a connection differ by type, down to the spelling:
 * NOT_CONNECTED for the oven, NOTCONNECTED for the washer-dryer.
 */
interface Props {
  type: 'OV' | 'WD';
  atWork: Phase;
  away: Phase;
}

const OfOven = () => <CookingControls phase={useAppSelector(activeApplianceStatus)} />;
/**
 * The facts are compared field by field, so a new object with equal values doesn't render the
 * buttons again.
 */
const OfWasher = () => (
  <CycleButtons
    facts={useAppSelector((state) => getDashboardFacts(state, macAddress), shallowEqual)}
    reach={useReach()}
  />
);

const meta = {
  title: 'Dashboard/Stop',
  component: ({ type }: Props) => (type === 'OV' ? <OfOven /> : <OfWasher />),
  parameters: { slices: [appliancesSlice, configSlice, maintenanceSlice, popupsSlice, washingSlice] },
  decorators: [asPage],
  async play({ args: { type, atWork, away } }) {
    const { dispatch, getState } = getStore();
    // Stores the connection and the status together, because a real loss of connection changes
    // both. Only the away status counts as disconnected.
    const show = (status: Phase, machMode: string) => {
      const lastShadow = { parameters: { machMode: { parNewVal: machMode, lastUpdate: new Date().toISOString() } } };
      const connectionStatus = { category: status === away ? 'DISCONNECTED' : 'CONNECTED' } as const;
      dispatch(actions.storeAppliances([{ macAddress, applianceTypeName: type, connectionStatus, lastShadow }]));
      dispatch(actions.storeApplianceStatus({ macAddress, status }));
    };
    // Being in the page isn't enough: the button must also not be marked as disabled. It's
    // retried, since the store's change reaches the page with a delay.
    const isOffered = () =>
      waitFor(() => expect(screen.getByTestId('stopProgram')).not.toHaveAttribute('aria-disabled', 'true'));

    dispatch(actions.setActiveApplianceId(macAddress));
    show('STARTING_PROGRAM', '1');
    await isOffered();
    // The stop has to remain available while another change is still in progress, not just in the
    // steady status at work.
    for (const status of ['PAUSING_PROGRAM', 'ENDING_PROGRAM', atWork] as const) {
      show(status, '2');
      await isOffered();
    }
    // The first press only opens the question. No stop is expected in the store until it has been
    // confirmed.
    await userEvent.click(screen.getByTestId('stopProgram'));
    const confirm = await screen.findByTestId('confirm-stop');
    show(away, '2');
    await waitFor(() => expect(screen.queryByTestId('stopProgram')).toBeNull());
    // The button is gone, but the question it opened must stay. This would fail if the question
    // were rendered as part of the button.
    await expect(confirm).toBeInTheDocument();
    show(atWork, '2');
    await userEvent.click(confirm);
    // Confirming after the return must still send the stop, which shows that the open question has
    // kept a working action.
    await expect(selectors.getCommandUnderWayOf(getState(), macAddress)?.commandName).toBe('stopProgram');
    // With nothing running any more, the button has to disappear.
    show('READY', '1');
    await waitFor(() => expect(screen.queryByTestId('stopProgram')).toBeNull());
  },
} satisfies Meta<Props>;
export default meta;

type Story = StoryObj<typeof meta>;
export const OfAnOven: Story = { args: { type: 'OV', atWork: 'COOKING', away: 'NOT_CONNECTED' } };
export const OfAWasherDryer: Story = { args: { type: 'WD', atWork: 'WASHING', away: 'NOTCONNECTED' } };

/**
 * The part before the # is the recipeId that the oven reports in the story below, so the two
 * belong together.
 */
const recipe = { idRef: '12#OV', title: 'Lasagne' };
const OfRecipe = () => (
  <RecipeFoot params={recipe as never} facts={useRecipeFacts(recipe, false)} probe={{} as never} />
);

export const OfARecipeWhoseOvenIsAwayForAMoment: Story = {
  args: { type: 'OV', atWork: 'COOKING', away: 'NOT_CONNECTED' },
  parameters: { slices: [appliancesSlice, hobsSlice, popupsSlice] },
  // Takes the place of the component chosen by type, so the args are only there to satisfy the
  // shared type.
  render: () => <OfRecipe />,
  // Replaces the shared play function, as the recipe page has no stages to go through. It repeats
  // just the part with the lost connection.
  async play() {
    const { dispatch } = getStore();
    const show = (status: Phase, category: 'CONNECTED' | 'DISCONNECTED') => {
      const lastShadow = { parameters: { recipeId: { parNewVal: '12', lastUpdate: '' } } };
      const appliance = { macAddress, applianceTypeName: 'OV', connectionStatus: { category }, lastShadow } as const;
      dispatch(actions.storeAppliances([appliance]));
      dispatch(actions.storeApplianceStatus({ macAddress, status }));
    };
    show('COOKING', 'CONNECTED');
    dispatch(actions.setActiveApplianceId(macAddress));
    await userEvent.click(await screen.findByTestId('stopProgram'));
    const confirm = await screen.findByTestId('confirm-stop');
    // The question is open at this point; the oven goes away and comes back before the answer.
    show('NOT_CONNECTED', 'DISCONNECTED');
    await waitFor(() => expect(screen.queryByTestId('stopProgram')).toBeNull());
    await expect(confirm).toBeInTheDocument();
    show('COOKING', 'CONNECTED');
    await userEvent.click(confirm);
    await expect(selectors.getCommandUnderWayOf(getStore().getState(), macAddress)?.commandName).toBe('stopProgram');
  },
};
