/*
 * Shows the dashboard contents and the page dots as stories, the first of which also runs an
 * interaction test. Its play function relies on the sample data: the link callback, the last
 * recipe and the number of hours are all checked there.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import { Box } from '../Box';
import { Cards } from '../cards/Cards';
import { Illustration } from '../icon/Illustration';
import { Carousel } from './Carousel';
import { DashboardOnlyContent } from './DashboardOnlyContent';
import { PageControls } from './PageControls';

/**
 * Shared by both card carousels, so its call count covers both of their links.
 */
const seeAll = fn();
/**
 * The play function scrolls to the last title and expects its index, 4. A change to this list has
 * to be repeated there.
 */
const recipes = ['Pumpkin soup', 'Lemon chicken', 'Rhabarberstreuselkuchen', 'Rice with peas', 'Plum jam'];
/**
 * Thirty entries, six more than a DataCarousel shows. Hours divisible by 3 get the rain icon, the
 * others the sun.
 */
const hours = Array.from({ length: 30 }, (_, hour) => ({
  icon: (hour % 3 ? 'icon.cross.sun' : 'icon.cross.rain') as IconMonochromeName,
  text: `${hour} h`,
}));

const meta = {
  component: PageControls,
  args: { total: 5, current: 1 },
} satisfies Meta<typeof PageControls>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Dashboard: Story = {
  decorators: [
    (Story) => (
      <Box flex={1} margin={-16}>
        <Story />
      </Box>
    ),
  ],
  // The second card carousel is loading, so it shows placeholders and never calls its renderItem.
  render: () => (
    <DashboardOnlyContent.Container>
      <DashboardOnlyContent.Skeumorphic>
        <Illustration name="SEARCH" size="lg" />
      </DashboardOnlyContent.Skeumorphic>
      <DashboardOnlyContent.Carousel>
        <Carousel.Card
          title="Recipes"
          button={{ label: 'See all', onPress: seeAll }}
          data={recipes}
          renderItem={(title, _, width) => (
            <Cards.Editorial title={title} tag="Main course" image={{}} width={width} onPress={fn()} />
          )}
          showPageControls
        />
      </DashboardOnlyContent.Carousel>
      <DashboardOnlyContent.Carousel>
        <Carousel.Card
          title="Tips and hints"
          button={{ label: 'See all', onPress: seeAll, isDisabled: true }}
          data={[]}
          renderItem={() => null}
          isLoading
        />
      </DashboardOnlyContent.Carousel>
      <Carousel.Data title="Today" data={hours} />
    </DashboardOnlyContent.Container>
  ),
  play: async ({ canvas }) => {
    // The mock belongs to the module, so calls from an earlier run must not count.
    seeAll.mockClear();
    for (const link of canvas.getAllByRole('link', { name: 'See all' })) {
      // With the check switched off, userEvent also clicks an element that has pointer events
      // disabled instead of throwing.
      await userEvent.click(link, { pointerEventsCheck: 0 });
    }
    // Two links were clicked, but one is disabled, which leaves one call.
    await expect(seeAll).toHaveBeenCalledOnce();

    // The dots follow the card that comes into view.
    const dots = canvas.getByRole('progressbar', { name: 'Recipes' });
    // The list starts with three cards, so the fifth one may have to be awaited.
    (await canvas.findByRole('button', { name: /Plum jam/ })).scrollIntoView({ inline: 'end' });
    // The dots count from 0, and they change only after the scroll event has updated the carousel.
    await waitFor(() => expect(dots).toHaveAttribute('aria-valuenow', '4'));

    // Entries 0 to 23 are the 24 that fit; hour 24 is the first one cut off.
    await expect(canvas.getByText('23 h')).toBeInTheDocument();
    await expect(canvas.queryByText('24 h')).toBeNull();
  },
};

/**
 * The last example has a current page beyond its total, so none of its three dots is long.
 */
export const Dots: Story = {
  render: (args) => (
    <Box gap={16}>
      <PageControls {...args} />
      <PageControls total={3} current={0} variant="kuv_sem_color_indicator_secondary" />
      <PageControls total={3} current={7} />
    </Box>
  ),
};
