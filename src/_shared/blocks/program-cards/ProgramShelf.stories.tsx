/*
 * Shows the shelf with recent programs, with an empty row of favourites and after a failed
 * request. The stories share the arguments in `meta`, and the two with a `play` function check
 * what a press leads to.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent } from 'storybook/test';
import { ProgramShelf } from './ProgramShelf';

/**
 * Two separate mocks, so that a press on the button can be told from a press on the card.
 */
const [open, start] = [fn(), fn()];
/**
 * `as const` keeps the icon names as literals, which the type of `facts` asks for.
 */
const facts = [
  { icon: 'icon.cross.time', text: '2h 10m' },
  { icon: 'icon.cross.temperature', text: '40 °C' },
  { icon: 'icon.cross.turbo', text: '1400 rpm' },
] as const;

/**
 * The first card has a very long word as its title and all three settings, to show how the card
 * wraps. The second has only "2h 10m", from `slice(0, 1)`.
 */
const meta = {
  component: ProgramShelf,
  args: {
    last: {
      cards: [
        {
          title: 'Pflegeleichtfeinwäscheprogramm mit Knitterschutz',
          description: 'Yesterday, 18:30',
          facts,
          isFavourite: true,
          onPress: open,
          button: { label: 'Start again', onPress: start },
        },
        { title: 'Wool', facts: facts.slice(0, 1), isRunning: true, onPress: open },
      ],
    },
    favourites: { cards: [], emptyState: { button: { label: 'See programs', variant: 'secondary', onPress: fn() } } },
  },
} satisfies Meta<typeof ProgramShelf>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Last: Story = {
  play: async () => {
    await userEvent.click(await screen.findByRole('button', { name: 'Start again' }));
    await expect(start).toHaveBeenCalledOnce();
    // The button lies on a card that can be pressed itself, so its press must not open the program
    // as well.
    await expect(open).not.toHaveBeenCalled();
  },
};

export const NoFavourites: Story = {
  play: async () => {
    await userEvent.click(screen.getByRole('radio', { name: 'Favourites' }));
    await screen.findByRole('button', { name: 'See programs' });
  },
};

/**
 * The status appears only because `cards` is empty: the shelf prefers cards to a status.
 */
export const Failed: Story = { args: { last: { cards: [], status: 'failed', onRetry: fn() } } };
