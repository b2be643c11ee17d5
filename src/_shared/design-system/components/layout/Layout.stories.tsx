/*
 * Shows the layout components in Storybook and checks them in a rendered page. The gradient is the
 * default component, and its args are varied by the first story; the others bring their own
 * `render` and ignore the args. Each `play` function runs after its story is rendered and measures
 * or inspects the elements found by text or test id.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, waitFor } from 'storybook/test';
import { Box } from '../Box';
import { DSScrollView } from '../DSScrollView';
import { Typography } from '../Typography';
import { Grid } from './Grid';
import { LinearGradientBox } from './LinearGradientBox';

const meta = {
  component: LinearGradientBox,
  args: { colors: ['#ABDBEF', '#FADED1'], orientation: 'vertical', direction: 'normal', height: 80 },
} satisfies Meta<typeof LinearGradientBox>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Gradients: Story = {
  render: (args) => (
    <Box gap={12}>
      <LinearGradientBox {...args} borderRadius={8}>
        <Typography variant="body_md_bold">On the gradient</Typography>
      </LinearGradientBox>
      <LinearGradientBox {...args} orientation="horizontal" direction="reverse" borderRadius={8} />
      <LinearGradientBox {...args} colors={['transparent', '#0A648B', '#FFD52C']} />
      <LinearGradientBox {...args} customOrientationConfig={{ x1: '0%', y1: '0%', x2: '100%', y2: '100%' }} />
    </Box>
  ),
  play: async ({ canvas }) => {
    const { left, top } = canvas.getByText('On the gradient').getBoundingClientRect();
    // `elementFromPoint` returns the topmost element, so this fails if the gradient covers the
    // text. The 4 pixels move the point from the corner into the text.
    await expect(document.elementFromPoint(left + 4, top + 4)?.textContent).toBe('On the gradient');
  },
};

/**
 * The name is both the key and the test id, so it has to be unique.
 */
const cells = [
  { name: 'whole row' },
  { name: 'span 4', span: 4 },
  { name: 'span 4 again', span: 4 },
  { name: 'span 2, offset 6', span: 2, offset: 6 },
  { name: 'span 0', span: 0 },
  { name: 'span 6, offset 4', span: 6, offset: 4 },
];

export const Columns: Story = {
  render: () => (
    <Grid.Row>
      {cells.map(({ name, ...place }) => (
        <Grid.Col key={name} {...place}>
          <Box testID={name} height={48} borderRadius={8} backgroundColorKey="kuv_sem_color_indicator_tertiary" />
        </Grid.Col>
      ))}
    </Grid.Row>
  ),
  play: async ({ canvas }) => {
    const whole = canvas.getByTestId('whole row').getBoundingClientRect();
    const placeOf = (name: string) => {
      const { left, width } = canvas.getByTestId(name).getBoundingClientRect();
      // A box is 16 narrower than its columns, because of the default gutter of 8 on both sides.
      // If the whole row's box measures 784, a column is (784 + 16) / 8 = 100, and a box of 384
      // covers (384 + 16) / 100 = 4.
      const column = (whole.width + 16) / 8;
      return [Math.round((left - whole.left) / column), Math.round((width + 16) / column)];
    };
    // Each pair holds the first column and the number of columns covered. A span of 0 is raised to
    // 1.
    await expect(cells.map(({ name }) => placeOf(name))).toEqual([
      [0, 8],
      [0, 4],
      [4, 4],
      [6, 2],
      [0, 1],
      // Moved to the left until it fits, on a line of its own.
      [2, 6],
    ]);
  },
};

export const ScrollsByKeyboard: Story = {
  render: () => (
    <DSScrollView horizontal testID="row">
      <Box width={3000} height={48} backgroundColorKey="kuv_sem_color_indicator_tertiary" />
    </DSScrollView>
  ),
  play: async ({ canvas }) => {
    const row = canvas.getByTestId('row');
    // With a tabindex of 0 the row can get the focus, which scrolling by arrow keys needs.
    // `waitFor` repeats the check, so the attribute may also appear after the first render.
    await waitFor(() => expect(row).toHaveAttribute('tabindex', '0'));
  },
};
