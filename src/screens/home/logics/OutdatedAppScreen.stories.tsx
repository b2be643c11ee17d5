/*
 * Shows the screen in a browser and checks that its button reloads the page exactly once.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, spyOn, userEvent } from 'storybook/test';
import { pageHold } from '@/platform/page-hold/pageHold';
import { OutdatedAppScreen } from './OutdatedAppScreen';

const meta = { component: OutdatedAppScreen } satisfies Meta<typeof OutdatedAppScreen>;
export default meta;

export const InBrowser: StoryObj<typeof meta> = {
  play: async () => {
    // A real reload would tear down the page in which the story is running.
    const reload = spyOn(pageHold, 'reload').mockImplementation(() => {});
    await userEvent.click(await screen.findByRole('button', { name: 'Update Kuv' }));
    await expect(reload).toHaveBeenCalledOnce();
  },
};
