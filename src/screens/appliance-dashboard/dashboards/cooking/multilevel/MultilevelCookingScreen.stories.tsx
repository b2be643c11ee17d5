/*
 * Runs the recipe search screen on a store with one oven and one chosen dish, and checks when that
 * dish survives opening the screen with isNewSession. The first story leaves the dish unstarted;
 * the second has the oven accept a start with it beforehand. The screen shows the button
 * 'your-dishes' only if the session has a dish, so its presence tells the two cases apart.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, waitFor } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { startedRecipeEpics } from '../epics/startedRecipeEpics';
import { cookingRequestsSlice } from '../state/cookingRequestsSlice';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';
import { MultilevelCookingScreen } from './MultilevelCookingScreen';

const { sendFilters, storedFilteredRecipes } = hobsSlice.actions;
const macAddress = 'oven';
/**
 * Serves as the search result, as the dish in the session and as the dish in the started command,
 * so the idRef is the same in all three.
 */
const recipe = { idRef: '2#OV', title: 'Lasagne', selectedPortions: 4 };
const params = { isNewSession: true };

/**
 * The 'answer' epic replies to sendFilters with one page holding the recipe. Its next: false keeps
 * the screen from asking for more pages.
 */
const meta = {
  component: MultilevelCookingScreen,
  parameters: {
    slices: [appliancesSlice, cookingRequestsSlice, hobsSlice, recipesSlice],
    epics: [
      ...startedRecipeEpics,
      defineEpic('answer', sendFilters, 'latest', () => [
        storedFilteredRecipes({ data: [recipe], total: 1, next: false }),
      ]),
    ],
  },
  decorators: [
    (Story) => (
      <NavigationRouteContext value={{ key: 'page', name: 'MultilevelCookingScreen', params }}>
        <Story />
      </NavigationRouteContext>
    ),
    asPage,
  ],
  // Runs before the screen is drawn, which matters because the screen decides about the reset in
  // an effect on mounting.
  beforeEach() {
    const { dispatch } = getStore();
    dispatch(appliancesSlice.actions.storeAppliances([{ macAddress, applianceTypeName: 'OV' }]));
    dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
    dispatch(recipesSlice.actions.turnTo(macAddress));
    dispatch(recipesSlice.actions.storeRecipeMultilevelCookingRecipesSession({ macAddress, recipe }));
  },
} satisfies Meta<typeof MultilevelCookingScreen>;
export default meta;

export const KeepsChosenDishes: StoryObj<typeof meta> = {
  async play() {
    await expect(await screen.findByTestId('your-dishes')).toBeVisible();
  },
};

/**
 * Storybook runs this beforeEach after the one in meta, so the dish is already in the session when
 * the command is accepted.
 */
export const BeginsAnewAfterTheirStart: StoryObj<typeof meta> = {
  beforeEach() {
    const command = mapSendCommandPayload(macAddress, 'startProgram', {}, {}, {}, 'OV');
    const started = { ...command, ancillaryParameters: { multiLevelRecipes: [recipe] } };
    getStore().dispatch(appliancesSlice.actions.commandAccepted({ macAddress, command: started }));
  },
  // Waiting for the title first makes sure that the button isn't missing merely because nothing
  // has been drawn yet. waitFor then leaves time for the reset.
  async play() {
    await screen.findByText('Multilevel cooking');
    await waitFor(() => expect(screen.queryByTestId('your-dishes')).toBeNull());
  },
};
