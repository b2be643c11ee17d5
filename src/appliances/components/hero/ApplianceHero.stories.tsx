/*
 * Shows the hero in its states and variants, and checks what can be told from the page: that a
 * working drawing moves, that stale data stops it, and that an offline appliance shows no value.
 * The first three stories build on the shared `args`, while the last two render their own sets.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { drawnTypes } from '@/media/appliances/model/applianceDrawings';
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import { ApplianceHero } from './ApplianceHero';

const meta = {
  component: ApplianceHero,
  args: { type: 'WM', state: 'working', status: 'Washing', figure: '1h 24m', caption: 'Ends at 14:30' },
} satisfies Meta<typeof ApplianceHero>;
export default meta;

type Story = StoryObj<typeof meta>;

/**
 * Counts the browser's animations on the element and everything inside it, CSS transitions
 * included.
 */
const movementsIn = (element: Element) => element.getAnimations({ subtree: true }).length;

export const AtWork: Story = {
  args: { children: <Button.Action isFullWidth label="Pause" variant="primaryBrand" onPress={() => undefined} /> },
  // Waits, because the movement may start only after the first render.
  play: () => waitFor(() => expect(movementsIn(screen.getByTestId('drawing-working'))).toBeGreaterThan(0)),
};

export const Stale: Story = {
  args: { isStale: true },
  // The figure stays readable but gets a `~` in front, and nothing may move.
  async play({ canvasElement }) {
    await expect(screen.getByText('~ 1h 24m')).toBeVisible();
    await expect(movementsIn(canvasElement)).toBe(0);
  },
};

/**
 * Figure and caption still arrive from the shared `args`, so this proves that the offline state
 * hides them and not that they were left out.
 */
export const Offline: Story = {
  args: { state: 'offline', status: 'Offline' },
  play: () => expect(screen.queryByText(/1h 24m|Ends at/)).toBeNull(),
};

/**
 * One hero for each kind of variant: colour by mode, and shape by doors.
 */
export const Variants: Story = {
  render: () => (
    <Box flexDirection="row" flexWrap="wrap" gap={12}>
      <ApplianceHero type="AC" variant="heating" state="working" status="Heating" figure="19 °C" />
      <ApplianceHero type="AC_GROUP" variant="heating" state="working" status="Heating" figure="19 °C" />
      <ApplianceHero type="AW" variant="cooling" state="working" status="Cooling" figure="26 °C" />
      <ApplianceHero type="WD" variant="heating" state="working" status="Drying" figure="40m" />
      <ApplianceHero type="REF" variant="oneDoor" state="working" status="Cooling" figure="4 °C" />
    </Box>
  ),
};

const words = { idle: 'Ready', working: 'At work', offline: 'Offline', faulty: 'Fault' };
const states: ApplianceState[] = ['idle', 'working', 'offline', 'faulty'];

/**
 * A sheet with four heroes per type, one for each state. `XX` is added by hand to the drawn types,
 * to show what a code of no real appliance looks like.
 */
export const AllTypes: Story = {
  render: () => (
    <Box flexDirection="row" flexWrap="wrap" gap={24}>
      {[...drawnTypes, 'XX'].map((type) => (
        <Box key={type} flexDirection="row" flexWrap="wrap" gap={6} flexShrink={1}>
          {states.map((state) => (
            <ApplianceHero key={state} type={type} state={state} status={words[state]} />
          ))}
        </Box>
      ))}
    </Box>
  ),
};
