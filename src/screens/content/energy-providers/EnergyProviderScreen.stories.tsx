/*
 * Plays the choice of an energy provider against simulated answers. Two epics stand in for the
 * service: one returns the providers, the other accepts or refuses the change. Both look at the
 * module's variables when an action arrives, so a story can alter the answer halfway through its
 * play function.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { screen, userEvent } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { answerChange } from '@/app/frame/sendChange';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { EnergyProviderScreen } from './EnergyProviderScreen';

const { actions } = appliancesSlice;
let isRefused: boolean;
let providers: readonly { name: string }[];

const meta = {
  component: EnergyProviderScreen,
  parameters: {
    slices: [appliancesSlice],
    epics: [
      defineEpic('read', actions.retrieveEnergyProviders, 'latest', () => [actions.storeEnergyProviders(providers)]),
      defineEpic('choose', actions.setEnergyProvider, 'inTurn', (action) => answerChange(action, !isRefused)),
    ],
  },
  decorators: [asPage],
  // Runs before each story and resets what an earlier one changed. A story's own beforeEach comes
  // afterwards and can override it.
  beforeEach() {
    isRefused = true;
    providers = [{ name: 'Sunnyside' }];
  },
} satisfies Meta<typeof EnergyProviderScreen>;
export default meta;
type Story = StoryObj<typeof meta>;

/**
 * The first click is refused, so the error must appear and the list must stay. The second click on
 * the same provider is accepted and leads to the offers.
 */
export const ShowsOffersOfAnAcceptedChoice: Story = {
  async play() {
    await userEvent.click(await screen.findByRole('button', { name: 'Sunnyside' }));
    await screen.findByText(/couldn’t be saved/);
    isRefused = false;
    await userEvent.click(screen.getByRole('button', { name: 'Sunnyside' }));
    await screen.findByText(/Offers/);
  },
};

/** The providers of another service couldn't be read before. */
export const HasNoneForThisService: Story = {
  // Starts with a failed reading in the store while the new one returns an empty list. The screen
  // must then say that no provider was found instead of still reporting the failure.
  beforeEach() {
    providers = [];
    getStore().dispatch(actions.setFailedReading('providers'));
  },
  async play() {
    await screen.findByText('No provider found');
  },
};
