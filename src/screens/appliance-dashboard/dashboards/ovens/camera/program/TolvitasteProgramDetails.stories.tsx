import { NavigationRouteContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, spyOn, waitFor } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { cookingRequestsSlice } from '../../../cooking/state/cookingRequestsSlice';
import { hobsSlice } from '../../../cooking/state/hobsSlice';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { TolvitasteProgramDetails } from './TolvitasteProgramDetails';

const id = '3100#OV';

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
  async play() {
    const replace = spyOn(NavigationService, 'replace').mockReturnValue(undefined);
    const steps = [{ cookingMode: 'GRILL', time: 15 }, {}, { cookingMode: 'ROAST_MEAT', time: 75 }];
    getStore().dispatch(hobsSlice.actions.storeRecipeDetail({ payload: { idRef: id, title: 'Roast chicken', steps } }));
    await waitFor(() => expect(replace).toHaveBeenCalledWith('RecipeDetail', { id }));
  },
};
