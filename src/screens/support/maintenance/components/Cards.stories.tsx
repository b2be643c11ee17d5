/*
 * Draws the maintenance cards with fixed counters, and checks the text and bars of three of them
 * in the play function. The two water tank levels are only drawn.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, within } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { GaugeCard } from './GaugeCard';
import { HealthyLevel } from './HealthyLevel';
import { SupplyBar } from './SupplyBar';
import { MaintenanceCycleCard } from './MaintenanceCycleCard';

const texts = { name: 'MAINTENANCE.CARE.DRUM.TITLE', remainingText: 'MAINTENANCE.PROGRAMS_LEFT' };

const Cards = () => (
  <Box width={360} gap={12}>
    <MaintenanceCycleCard {...texts} remainingCycles={3} testID="counting">
      <SupplyBar level="OK" percentage={49.6} />
    </MaintenanceCycleCard>
    <MaintenanceCycleCard {...texts} remainingCycles={-2} tot={90} testID="overdue">
      <SupplyBar level="WARNING" percentage={0} />
    </MaintenanceCycleCard>
    <GaugeCard {...texts} counter={{ count: 12, remaining: 18, tot: 30, percentage: 60 }} testID="gauge" />
    <HealthyLevel level="WARNING" />
    <HealthyLevel level="ERROR" />
  </Box>
);

const meta = { title: 'Maintenance/Cards', component: Cards } satisfies Meta<typeof Cards>;
export default meta;

export const Counters: StoryObj<typeof meta> = {
  async play({ canvas }) {
    const counting = await canvas.findByTestId('counting');
    // The story passes no tot, so the card's default of 100 appears.
    await expect(counting).toHaveTextContent('3/100');
    // The width is rounded to whole percents, from 49.6 to 50.
    await expect(within(counting).getByTestId('filled').style.width).toBe('50%');

    const overdue = canvas.getByTestId('overdue');
    // A count of -2 isn't shown. The pattern ends with $, so no "/90" may follow the warning.
    await expect(overdue).toHaveTextContent(/Programs left: Maintenance needed$/);
    // At 0 percent the filled part must not even contain its rounded end.
    await expect(within(overdue).getByTestId('filled')).toBeEmptyDOMElement();

    // Two texts run together: the count 12, shown as no remainingCycles is given, and the 60%
    // under the arc.
    await expect(canvas.getByTestId('gauge')).toHaveTextContent('Programs left: 1260%');
  },
};
