/*
 * Plays a screen whose code can never be loaded. The first retry may only load again, while the
 * second must also reload the page.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { spokenTexts } from '@/app/core/translate';
import { LanguageContext } from '@/app/frame/translations/LanguageContext';
import { pageHold } from '@/platform/page-hold/pageHold';
import { lazyScreen } from './lazyScreen';

/**
 * Counts the calls of the loader. The story compares it with its value before a click, as opening
 * the screen has already used one.
 */
let tries = 0;
const Gone = lazyScreen({
  async load() {
    tries += 1;
    throw new Error('404');
  },
});

const meta = {
  component: Gone,
  decorators: [
    (Story) => (
      <LanguageContext value={spokenTexts()}>
        <Story />
      </LanguageContext>
    ),
  ],
} satisfies Meta<typeof Gone>;
export default meta;

/** As after a release, in a page that was open before. */
export const ScriptsAreGone: StoryObj<typeof meta> = {
  play: async () => {
    // Replaced, since a real reload would end the story while it's running.
    const reload = spyOn(pageHold, 'reload').mockImplementation(() => {});
    async function tryAgain() {
      const before = tries;
      await userEvent.click(await screen.findByRole('button', { name: 'Try again' }));
      // The loader runs in an effect after the click, so the count rises a little later.
      await waitFor(() => expect(tries).toBe(before + 1));
    }
    await tryAgain();
    await expect(reload).not.toHaveBeenCalled();
    await tryAgain();
    await expect(reload).toHaveBeenCalledOnce();
  },
};
