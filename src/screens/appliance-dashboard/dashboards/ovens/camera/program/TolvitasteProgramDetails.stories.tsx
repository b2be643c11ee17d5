/*
 * Checks the details page by dispatching what it reads from the store and waiting for the outcome.
 * One story expects a recipe with several steps to be handed to its own page. The other two expect
 * a cooking time of 1h 45m where neither the recipe nor a matching program supplies one, with and
 * without a recipe. The route context stands in for navigation and supplies the page's params.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, spyOn, waitFor } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { machineOf } from '@/programs/engine/test/machineOf';
import { cookingRequestsSlice } from '../../../cooking/state/cookingRequestsSlice';
import { hobsSlice } from '../../../cooking/state/hobsSlice';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { StartWithProbe } from './StartWithProbe';
import { TolvitasteProgramDetails } from './TolvitasteProgramDetails';
import { useRecognisedRecipe } from './useRecognisedRecipe';

/**
 * Used both as the route param and as the stored recipe's reference. If they differed, the recipe
 * would not count as recognised.
 */
const id = '3100#OV';

/**
 * Renders nothing until the recipe is in the store, then the direct start with the same probe 7
 * and target 80 that the last story gives the page.
 */
function QuickStart() {
  const recognised = useRecognisedRecipe(id);
  return recognised && <StartWithProbe {...recognised} idProbe="7" target={80} />;
}

const meta = {
  component: TolvitasteProgramDetails,
  parameters: { slices: [appliancesSlice, cookingRequestsSlice, hobsSlice, ovenCameraSlice] },
  decorators: [
    (Story) => (
      <NavigationRouteContext value={{ key: 'page', name: 'TolvitasteProgramDetails', params: { idRef: id } }}>
        <Story />
      </NavigationRouteContext>
    ),
    asPage,
  ],
} satisfies Meta<typeof TolvitasteProgramDetails>;
export default meta;

/** It can only start one program, and the food would be left half done. */
export const LeavesSeveralStepsToTheRecipe: StoryObj<typeof meta> = {
  // The spy has to be in place before the recipe is stored, because its arrival is what triggers
  // the replacement.
  async play() {
    const replace = spyOn(NavigationService, 'replace').mockReturnValue(undefined);
    // The middle step has no mode and no time. The page gives way only if more than one of the
    // three counts as a cooking step.
    const steps = [{ cookingMode: 'GRILL', time: 15 }, {}, { cookingMode: 'ROAST_MEAT', time: 75 }];
    getStore().dispatch(hobsSlice.actions.storeRecipeDetail({ payload: { idRef: id, title: 'Roast chicken', steps } }));
    await waitFor(() => expect(replace).toHaveBeenCalledWith('RecipeDetail', { id }));
  },
};

/** It bakes with its first program, whose own time is too short for a roast. */
export const GivesARoastTimeEnoughInAnOvenWithoutAProgramForIt: StoryObj<typeof meta> = {
  decorators: [
    (Story) => (
      <NavigationRouteContext
        value={{ key: 'page', name: 'TolvitasteProgramDetails', params: { isGenericProgram: true } }}
      >
        <Story />
      </NavigationRouteContext>
    ),
  ],
  // The story's decorator lies inside the one from meta, so its params win: there is no idRef and
  // the page takes the plain program path.
  async play() {
    const { dispatch } = getStore();
    const { appliance, commands } = machineOf(ovens.vision);
    // Drops the roast program and keeps the rest, so that the oven has to fall back on another one
    // for this cluster.
    const { 'PROGRAMS.OV.ROAST_MEAT': _, ...startProgram } = commands.startProgram ?? {};
    const applianceId = appliance.macAddress;
    dispatch(appliancesSlice.actions.storeAppliances([appliance]));
    // Stored under the id that is made active next, since the page reads the active appliance's
    // commands.
    dispatch(appliancesSlice.actions.storeApplianceCommands({ applianceId, commands: { ...commands, startProgram } }));
    dispatch(appliancesSlice.actions.setActiveApplianceId(applianceId));
    // The plain path has no recipe to go by and derives its program from this cluster.
    dispatch(ovenCameraSlice.actions.setTolvitasteCurrentCluster('MEAT_POULTRY'));
    dispatch(ovenCameraSlice.actions.setTolvitasteWithProbe({ idProbe: '7' }));
    await expect(await screen.findByText(/1h 45m/)).toBeVisible();
  },
};

/** The oven's own time is for cooking by the clock. The start beside the choice of the probe has no other either. */
export const GivesARecipeThatNamesNoTimeEnoughForItsCore: StoryObj<typeof meta> = {
  decorators: [
    (Story) => (
      <>
        <Story />
        <QuickStart />
      </>
    ),
  ],
  async play() {
    const { dispatch } = getStore();
    const { appliance, commands } = machineOf(ovens.vision);
    const applianceId = appliance.macAddress;
    dispatch(appliancesSlice.actions.storeAppliances([appliance]));
    dispatch(appliancesSlice.actions.storeApplianceCommands({ applianceId, commands }));
    dispatch(appliancesSlice.actions.setActiveApplianceId(applianceId));
    dispatch(ovenCameraSlice.actions.setTolvitasteWithProbe({ idProbe: '7' }));
    // The step has a core temperature but no time, so the time shown can't come from the recipe.
    const steps = [{ cookingMode: 'RECIPES.COOKING_MODE.FAN', temperature: 180, temperatureProbe: 80 }];
    dispatch(hobsSlice.actions.storeRecipeDetail({ payload: { idRef: id, title: 'Roast chicken', steps } }));
    // Two matches are needed, one from the page and one from the direct start. A single match
    // would let one of them show another time.
    await waitFor(() => expect(screen.getAllByText(/1h 45m/)).toHaveLength(2));
  },
};
