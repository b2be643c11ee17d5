/*
 * Shows ImageCard, the carousel and its pagination dots in Storybook and checks them in the
 * browser. Cards uses the spies from the args, while Carousel has a spy of its own at module
 * level. Dots holds the progress still between two pages and reads the result from the inline
 * styles. Within a play function the steps build on each other, so their order matters.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { useSharedValue } from 'react-native-reanimated';
import { Box } from '@/_shared/design-system/components/Box';
import { CarouselViewReanimated } from '../carousel/CarouselViewReanimated';
import { ImageCard } from '../image-card/ImageCard';
import { PaginationItem } from '../carousel/PaginationItem';

/** A meadow under a sky. */
const image = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 200"><path fill="#ABDBEF" d="M0 0h300v200H0z"/><path fill="#88D388" d="M0 130q150-60 300 0v70H0z"/></svg>')}`;

const meta = {
  component: ImageCard,
  args: {
    item: { id: 'soup', title: 'Kürbiscremesuppe', description: 'Forty minutes, for four', image },
    onPress: fn(),
    onItemPress: fn(),
    bottomButtonString: 'SUPPORT.VIDEO_WATCH',
    fullWidth: true,
    imageHeight: 140,
  },
} satisfies Meta<typeof ImageCard>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Cards: Story = {
  render: ({ onPress, ...args }) => (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={12}>
      <ImageCard {...args} onPress={onPress} />
      <ImageCard item={{ title: 'Cleaning the filter', isNew: true }} onPress={onPress} withShadow />
      <ImageCard
        item={{ title: 'Rhabarberstreuselkuchen', image }}
        onPress={onPress}
        hideBottomButtons
        fromSaC
        nIngredients={3}
        totalIngredients={7}
        titleNumberLines={2}
      />
      <ImageCard item={{ id: 'CVC#TROUBLESHOOTING_CVC', applianceType: 'CVC', title: 'Help' }} />
      <ImageCard item={{}} loading />
    </Box>
  ),
  // The button inside the card must call `onItemPress` without also triggering the card's
  // `onPress`. That is checked before the title is clicked, because the click on the title is the
  // one call that `onPress` may have at the end.
  play: async ({ args, canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Watch video' }));
    await expect(args.onItemPress).toHaveBeenCalledWith(args.item);
    await expect(args.onPress).not.toHaveBeenCalled();
    await userEvent.click(canvas.getByText('Kürbiscremesuppe'));
    await expect(args.onPress).toHaveBeenCalledOnce();
  },
};

const pages = ['Pumpkin soup', 'Lemon chicken', 'Plum jam', 'Rice with peas'];
const onSnapToItem = fn();

export const Carousel: Story = {
  render: () => (
    <Box gap={24} marginLeft={-16} marginRight={-16}>
      <CarouselViewReanimated
        data={pages}
        renderItem={({ item }) => (
          <ImageCard item={{ title: item, image }} isCarouselItem onPress={fn()} hideBottomButtons />
        )}
        width={390}
        itemWidth={330}
        height={200}
        mode="parallax"
        modeConfig={{ parallaxScrollingScale: 0.95, parallaxScrollingOffset: 50 }}
        paginated
        onSnapToItem={onSnapToItem}
        accessibilityLabel="Recipes"
      />
    </Box>
  ),
  play: async ({ canvas }) => {
    // The spy outlives a single run, so a call left from an earlier run could otherwise satisfy
    // the first check.
    onSnapToItem.mockClear();
    await canvas.findByText('Lemon chicken');
    const recipes = canvas.getByLabelText('Recipes');
    // Positions are counted from where the carousel starts, not from zero, as it also has to
    // scroll to the left of its first page.
    const start = recipes.scrollLeft;
    const swipe = (by: number, page: number) =>
      waitFor(async () => {
        // `waitFor` may run this several times. The target is absolute, so a repeat sets the same
        // position instead of moving on. With four pages, 4 steps (1320 pixels) lead to page 0 and
        // -1 step to page 3.
        recipes.scrollLeft = start + by * 330;
        await expect(onSnapToItem).toHaveBeenLastCalledWith(page);
      });
    await swipe(2, 2);
    await expect(canvas.getByText('Plum jam').getBoundingClientRect().left).toBeLessThan(60);
    // The first page follows the last one, in both directions.
    await swipe(4, 0);
    // `findByText` waits for the page to be drawn, and fails if its text is there twice.
    await expect((await canvas.findByText('Pumpkin soup')).getBoundingClientRect().left).toBeLessThan(60);
    await swipe(-1, 3);
  },
};

/** A carousel during the animation from the last page to the first. */
function ComingRound() {
  // Between the last dot, 4, and the first, which counts as 5 here: 0.6 of the way round.
  const progressValue = useSharedValue(4.6);
  return (
    <Box flexDirection="row" testID="dots">
      {[0, 1, 2, 3, 4].map((index) => (
        <PaginationItem key={index} index={index} length={5} progressValue={progressValue} />
      ))}
    </Box>
  );
}

export const Dots: Story = {
  render: () => <ComingRound />,
  play: async ({ canvas }) => {
    const dots = [...canvas.getByTestId('dots').children] as HTMLElement[];
    const scales = dots.map(({ style }) => Number(/scale\(([\d.]+)\)/.exec(style.transform)?.[1]).toFixed(2));
    // The first dot is 0.4 away and the last one 0.6. The sizes fit 0.8 + 0.6 × (1 - distance):
    // 1.16 and 1.04. The others are a page or more away and stay at 0.80.
    await expect(scales).toEqual(['1.16', '0.80', '0.80', '0.80', '1.04']);
  },
};
