/*
 * Shows the building blocks of a parameter page, first together as a whole page and then one by
 * one with long and short texts. The play functions check that the button at the bottom reaches
 * its handler and that a folded description opens and closes again.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent } from 'storybook/test';
import { Box } from '../Box';
import { Item } from '../items/Item';
import { List } from '../items/List';
import { Slider } from '../sliders/Slider';
import { BulletPoint } from './BulletPoint';
import { PageBlock } from './PageBlock';
import { PageHeader } from './PageHeader';
import { ParameterInput } from './ParameterInput';

/**
 * The null only satisfies the required prop: ParameterInput throws when it has no children, so a
 * story that renders it has to pass sections of its own, as Page does.
 */
const meta = {
  component: ParameterInput,
  args: {
    subtitle: 'Ice cubes',
    description:
      'Choose how your refrigerator makes ice. It takes up to four hours until there are cubes of the new kind.',
    bottomStickyAction: { label: 'Save', onPress: fn() },
    children: null,
  },
} satisfies Meta<typeof ParameterInput>;
export default meta;

type Story = StoryObj<typeof meta>;

/**
 * Keeps the selected kind in its own state, so that the items can be tried out in the story. The
 * title serves as key and as value, and therefore has to be unique.
 */
function Sections() {
  const [kind, setKind] = useState('Small cubes');
  return (
    <>
      <PageBlock label="Kind" description="Small cubes melt faster.">
        <List.Item>
          {['Small cubes', 'Large cubes', 'Crushed'].map((title) => (
            <Item.Select key={title} title={title} isSelected={kind === title} onPress={() => setKind(title)} />
          ))}
        </List.Item>
      </PageBlock>
      <PageBlock description="In how many hours the tray shall be full">
        <Slider.Horizontal
          min={1}
          max={6}
          initialValues={[3]}
          type="numbered"
          variant="discrete"
          withDefaultBackground
          accessibilityLabel="Hours"
        />
      </PageBlock>
    </>
  );
}

export const Page: Story = {
  render: (args) => (
    <Box flex={1} margin={-16}>
      <ParameterInput {...args}>
        <Sections />
      </ParameterInput>
    </Box>
  ),
  play: async ({ args, canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Save' }));
    await expect(args.bottomStickyAction!.onPress).toHaveBeenCalledOnce();
  },
};

/**
 * Long enough to need more than three lines at the width of 360 below, without which the link
 * would change no height.
 */
const long =
  'Your dryer weighs the laundry, feels how damp it is and stops when it is dry. Thick seams take longer than the rest, so choose a higher level for jeans and towels. Wool and silk are better off on the line, whatever the label says, and so is everything with a print that you would like to keep.';

export const Blocks: Story = {
  render: () => (
    <Box gap={24} maxWidth={360}>
      <PageHeader title="Dryness" description={long} showInfo />
      <PageHeader title="One line" description={long} />
      <PageBlock gap={0} gapContent={8} label="No gap to the caption">
        <Item.Inline title="Level" feedback="Iron dry" />
        <Item.Inline title="Time" feedback="1:40 h" />
      </PageBlock>
      <Box gap={4}>
        <BulletPoint text="Short" />
        <BulletPoint text={long} />
      </Box>
    </Box>
  ),
  play: async ({ canvas }) => {
    // The same text appears three times, in both headers and in the second bullet point. The
    // matches come in document order, so the first one belongs to the header with the link.
    const [description] = canvas.getAllByText(long);
    const folded = description!.clientHeight;
    // The link's name changes with its state, so finding "Show less" afterwards also proves that
    // the header has unfolded. The folded height is measured beforehand, as it depends on the
    // font.
    await userEvent.click(canvas.getByRole('link', { name: 'Show more' }));
    await expect(description!.clientHeight).toBeGreaterThan(folded);
    await userEvent.click(canvas.getByRole('link', { name: 'Show less' }));
    await expect(description!.clientHeight).toBe(folded);
  },
};
