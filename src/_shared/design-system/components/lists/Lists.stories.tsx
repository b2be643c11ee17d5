/*
 * Shows lists in which a row's `disabled` comes from the row or from the list, one list without
 * rows, and a bare container with contents of its own. The play function then reads the state of
 * the rows from the page and presses the link in the container.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent } from 'storybook/test';
import { translate } from '@/app/core/translate';
import { Badges } from '../badges/Badges';
import { Box } from '../Box';
import { BaseContainerList } from './BaseContainerList';
import { DSList } from './DSList';
import { ItemCore } from './ItemCore';

/**
 * Shared by the rows and the link, so the play function clears it before it counts calls.
 */
const onPress = fn();

interface RowProps {
  title: string;
  disabled?: boolean;
}

/**
 * A row has to accept `disabled`, since `DSList` sets it on each row through `cloneElement`.
 */
const Row = ({ title, disabled }: RowProps) => (
  <Box
    padding={12}
    borderRadius={8}
    backgroundColorKey="kuv_sem_color_surface_containerLow"
    accessibilityRole="button"
    accessibilityState={{ disabled }}
    onPress={disabled ? undefined : onPress}
  >
    <ItemCore title={title} description={disabled ? 'Not available now' : undefined} />
  </Box>
);

const meta = {
  component: DSList,
  args: { label: 'Energy', ignoreHorizontalMargin: true },
} satisfies Meta<typeof DSList>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Lists: Story = {
  // `DSList` drops the `false` between the first two rows, so it gets neither a frame nor a
  // divider.
  render: (args) => (
    <Box gap={16}>
      <DSList {...args}>
        <Row title="Eco mode" />
        {false}
        <Row title="Start when power is cheap" disabled />
      </DSList>
      <DSList {...args} label="All disabled" disabled>
        <Row title="Steam" />
      </DSList>
      <DSList {...args} label="All enabled" disabled={false} divider="blank">
        <Row title="Order of widgets" disabled />
        <Row title="Units" />
      </DSList>
      <DSList label="Never shown">{[false, null]}</DSList>
      <BaseContainerList hasShadow listBackgroundColor="white-100" ignoreHorizontalMargin>
        <Box padding={12} flexDirection="row" gap={12}>
          <ItemCore
            title="Detergent"
            description="Enough for about three more washes"
            feedback={{ label: '20 %' }}
            onPressMoreInfo={onPress}
          />
          <Badges.State variant="warning" label="Nearly empty" />
        </Box>
      </BaseContainerList>
    </Box>
  ),
  play: async ({ canvas }) => {
    onPress.mockClear();
    const rows = canvas.getAllByRole('button');
    // In page order: the first list keeps each row's own value (false, true), the second disables
    // its row (true), and the third enables both, although one of them asks to be disabled (false,
    // false).
    await expect(rows.map((row) => row.ariaDisabled === 'true')).toEqual([false, true, true, false, false]);
    await userEvent.click(canvas.getByRole('link', { name: translate('DS.GENERAL.MORE_INFO') }));
    await expect(onPress).toHaveBeenCalledOnce();
    // A list with nothing but empty children leaves out its label too.
    await expect(canvas.queryByText('Never shown')).toBeNull();
  },
};
