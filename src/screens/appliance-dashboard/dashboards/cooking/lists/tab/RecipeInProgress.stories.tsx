/*
 * Mounts the recipe hook without the screen around it and checks when its dialog comes back. The
 * store is seeded with one hob and one last recipe that share a program code, so there is
 * something to offer at once. The play function then covers the tab with a page, uncovers it and
 * looks for the dialog after each return. The visits share one store and one mounted tab, so each
 * step relies on the answers given before it.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { coverPage } from '@/_shared/blocks/pagesInStory';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { hobsSlice } from '../../state/hobsSlice';
import { useRecipeInProgress } from './useRecipeInProgress';

const { actions } = appliancesSlice;

function Recipes() {
  useRecipeInProgress();
  return null;
}

const Tab = restsUnderOther(Recipes);

const meta = {
  title: 'Cooking/Offer of the recipe that is cooking',
  component: Tab,
  parameters: { slices: [appliancesSlice, hobsSlice, popupsSlice] },
  decorators: [asPage],
  beforeEach() {
    const { dispatch } = getStore();
    // The same 215 stands in the last recipe below, so the hob reports the program of that recipe.
    const lastShadow = { parameters: { prCodeZ1: { parNewVal: '215', lastUpdate: '' } } };
    dispatch(actions.storeAppliances([{ macAddress: 'own', applianceTypeName: 'IH', lastShadow }]));
    dispatch(actions.setActiveApplianceId('own'));
    dispatch(hobsSlice.actions.storeLastRecipes([{ idRef: '16#IH', prCode: '215' }]));
  },
} satisfies Meta<typeof Tab>;
export default meta;

/** Opens a page of this appliance above the tab, as a link or a notice does, and leaves it. */
async function visit(appliance: string) {
  const { dispatch } = getStore();
  coverPage();
  dispatch(actions.setActiveApplianceId(appliance));
  // The old dialog has to be gone before going back, or the next search could find it and pass
  // without a new offer.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  NavigationService.goBack();
  await waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe('Story'));
  dispatch(actions.setActiveApplianceId('own'));
}

export const ComesAgainUntilItIsAnswered: StoryObj<typeof meta> = {
  async play() {
    await screen.findByRole('dialog');
    await visit('own');
    await screen.findByRole('dialog');
    await visit('other');
    await userEvent.click(await screen.findByRole('button', { name: 'Browse recipes' }));
    await visit('own');
    // `findByRole` rejects only after 500 ms without a match, so a dialog that comes late still
    // fails the story. A single look right after the return could miss it.
    await expect(screen.findByRole('dialog', {}, { timeout: 500 })).rejects.toThrow();
  },
};
