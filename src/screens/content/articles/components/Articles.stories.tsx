/*
 * Renders Markdown with awkward and hostile text and checks what reaches the page: no tags or
 * scripts, decoded entities, and only the web link opened.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Linking } from 'react-native';
import { expect, screen, spyOn, userEvent } from 'storybook/test';
import { Markdown } from './Markdown';

const meta = { component: Markdown } satisfies Meta<typeof Markdown>;
export default meta;

export const Hostile: StoryObj<typeof meta> = {
  args: {
    text: `## Salt &amp; pepper

A <b onmouseover="alert(1)">tag</b>, a [bad link](javascript:alert(1)) and a [good one](https://kuv.example/).

<script>document.title = 'taken'</script>

| Wine | Serve at |
| --- | --- |
| **White** | 9 °C |

3. Third
4. Fourth
   - *within*`,
  },
  async play({ canvasElement }) {
    // Replaced before any press, so that no page really opens and each call is recorded.
    const open = spyOn(Linking, 'openURL').mockResolvedValue(undefined);
    await screen.findByRole('heading', { name: 'Salt & pepper' });
    // The list starts at 3, so its second item has to be counted on from there.
    await screen.findByText('4.');
    await expect(canvasElement.innerHTML).not.toMatch(/onmouseover|<script|taken|javascript:/);
    await userEvent.click(screen.getByText('bad link'));
    await userEvent.click(screen.getByText('good one'));
    await expect(open.mock.calls).toEqual([['https://kuv.example/']]);
  },
};
