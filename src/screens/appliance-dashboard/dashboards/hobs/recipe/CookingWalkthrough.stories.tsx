/*
 * Sets up a connected hob with an open recipe and its settings, then checks that the question
 * before the start doesn't outlast its page. The store is filled before each story because the
 * component takes its data from there and from the route, not from props.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { screen, userEvent } from 'storybook/test';
import { closesUnderAnotherPage } from '@/_shared/blocks/pagesInStory';
import { getStore } from '@/app/core/storeHandle';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { cookingRequestsSlice } from '../../cooking/state/cookingRequestsSlice';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { CookingWalkthrough } from './CookingWalkthrough';

const meta = {
  component: CookingWalkthrough,
  parameters: { slices: [appliancesSlice, cookingRequestsSlice, hobsSlice, popupsSlice] },
  decorators: [asPage],
  beforeEach() {
    const { dispatch } = getStore();
    const { appliance, commands } = machineOf(hobs.kivra6);
    // The connection is set explicitly, so that the story doesn't depend on the state that
    // `machineOf` gives the appliance.
    const connected = { ...appliance, connectionStatus: { category: 'CONNECTED' as const } };
    dispatch(appliancesSlice.actions.storeAppliances([connected]));
    dispatch(appliancesSlice.actions.setActiveApplianceId(appliance.macAddress));
    dispatch(appliancesSlice.actions.storeApplianceCommands({ applianceId: appliance.macAddress, commands }));
    const steps = [{ cookingMode: 'SIMMERING', title: 'Simmer', description: 'Stir now and then.' }];
    const soup = { idRef: 'soup', title: 'Soup', prName: 'IOT_RECIPE', prCode: '215', steps };
    dispatch(hobsSlice.actions.storeRecipeDetail({ payload: soup }));
    // The key has to equal the recipe's `idRef`, as the page looks up the settings by it.
    dispatch(hobsSlice.actions.storeCoilConfiguration({ soup: { prPhase1_Power: '4', prPhase1_Time: '20' } }));
    // The page keeps its start button disabled while this request has a status to show, and the
    // click in the story would then have no effect.
    dispatch(cookingRequestsSlice.actions.setRequestState({ request: 'coilConfiguration', is: 'done' }));
  },
} satisfies Meta<typeof CookingWalkthrough>;
export default meta;

/** Its answer would start the hob that is open by then. */
export const AsksOnItsPageOnly: StoryObj<typeof meta> = {
  // The click has to open the question first, or there would be nothing to close under the other
  // page.
  async play() {
    await userEvent.click(await screen.findByTestId('start-recipe'));
    await closesUnderAnotherPage();
  },
};
