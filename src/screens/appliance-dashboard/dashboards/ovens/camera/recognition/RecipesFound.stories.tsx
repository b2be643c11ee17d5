/*
 * Checks that the confirmation question of the found recipes closes when it no longer applies and
 * can be opened again afterwards. One story covers the page and changes the appliance while the
 * question is open. The other lets a different popup arrive at the very moment of the press.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { coverPage } from '@/_shared/blocks/pagesInStory';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { useNotification } from '@/notifications/useNotification';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { RecipesFound } from './RecipesFound';

/**
 * One cluster with one dish will do, as long as it's proposed. The button that the stories press
 * exists only with a proposal.
 */
const meta = {
  component: RecipesFound,
  args: {
    classification: [{ recipeId: 1, confidence: 0.9 }],
    clusters: { PASTA: [{ id: '301', pr_name: 'Lasagne', image: '' }] },
    order: ['PASTA'],
  },
  parameters: { slices: [popupsSlice, appliancesSlice, ovenCameraSlice] },
  decorators: [asPage],
} satisfies Meta<typeof RecipesFound>;
export default meta;

const activate = (id: string) => getStore().dispatch(appliancesSlice.actions.setActiveApplianceId(id));
/**
 * The query gives null when there is no dialog, where a get would throw. The checks for a closed
 * question rely on that.
 */
const question = () => screen.queryByRole('dialog');

export const AsksAgainAfterALink: StoryObj<typeof meta> = {
  async play() {
    activate('oven');
    await userEvent.click(await screen.findByTestId('cook-this'));
    await waitFor(() => expect(question()).toBeVisible());

    // Its answer would be about the appliance above.
    activate('hob');
    coverPage();
    // The question has to be gone while the page is covered, before going back could hide a
    // leftover one.
    await waitFor(() => expect(question()).toBeNull());
    NavigationService.getNavigation()?.goBack();
    await waitFor(() => expect(screen.getAllByText('First')).toHaveLength(1));

    // A second press must open it again, which fails if the page still believes that it's asking.
    await userEvent.click(screen.getByTestId('cook-this'));
    await waitFor(() => expect(question()).toBeVisible());
  },
};

/**
 * Filled in by the render function, because the popup comes from a hook, while the play function
 * runs outside any component.
 */
let tellOfOven = () => {};

export const AsksAfterNewsOfTheOven: StoryObj<typeof meta> = {
  render: function Page(args) {
    const { immersivePopup } = useNotification();
    const { TOLVITASTE_OVEN_DISCONNECTED_OR_RC_OFF } = NotificationIds.COOK_ID;
    tellOfOven = () =>
      immersivePopup(TOLVITASTE_OVEN_DISCONNECTED_OR_RC_OFF, { title: 'Offline', primaryButtonText: 'Got it' });
    return <RecipesFound {...args} />;
  },
  async play() {
    const button = await screen.findByTestId('cook-this');
    // It comes at the moment of the press.
    tellOfOven();
    // A direct click follows the popup in the same tick. An awaited user event would give the
    // popup time to appear first.
    button.click();
    await userEvent.click(await screen.findByRole('button', { name: 'Got it' }));
    // The press that met the popup must not leave a question waiting behind it. The next press has
    // to open a fresh one.
    await waitFor(() => expect(question()).toBeNull());
    await userEvent.click(button);
    await waitFor(() => expect(question()).toBeVisible());
  },
};
