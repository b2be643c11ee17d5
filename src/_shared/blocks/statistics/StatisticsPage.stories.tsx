/*
 * Shows the statistics blocks together on a page about drinking water, with invented amounts
 * computed from the column positions. `Water` connects them in the usual order: `usePeriods` gives
 * the period, `columnsOf` its columns, and every list of values has one entry for each column. The
 * stories change the unit, pass a status, or check that each unit keeps its own offset.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { withUnit } from '@/app/core/units';
import { Figures } from './Figures';
import { columnsOf, periodTitle, periodOf } from './model/periods';
import { StatisticsChart } from './StatisticsChart';
import { StatisticsPage } from './StatisticsPage';
import { usePeriods } from './usePeriods';

function Water({ status }: { status?: PageStatusName }) {
  const periods = usePeriods(['day', 'week', 'month', 'year'], { initialUnit: 'week' });
  const columns = columnsOf(periods.period);
  // Periods before the previous one are empty, to show the empty text. Otherwise the amounts vary
  // by position: the first three columns get 1.2, 2.45 and 1.95.
  const drunk = columns.map((_, place) => (periods.period.offset < -1 ? 0 : 1.2 + ((place * 5) % 7) / 4));
  const goals = columns.map((_, place) => (place < 3 ? 2 : 2.5));
  // Splits the amounts into two series that are stacked. Each column has its litres in one series
  // and 0 in the other, so the bar keeps its height and only its colour tells whether the goal was
  // reached: 2.45 against 2 is, 1.95 isn't.
  const where = (isReached: boolean) =>
    drunk.map((litres, place) => (isReached === litres >= (goals[place] ?? 0) ? litres : 0));
  return (
    <StatisticsPage title="Water" periods={periods} status={status} onRetry={fn()}>
      <StatisticsChart
        title="Drunk each day"
        unit="l"
        columns={columns}
        series={[
          { name: 'Goal reached', values: where(true) },
          { name: 'Below the goal', values: where(false) },
        ]}
        goal={{ name: 'Goal', values: goals }}
      />
      <Figures
        figures={[
          { label: 'Tagesdurchschnittsverbrauch', value: withUnit(1.9, 'l') },
          { label: 'Most', value: withUnit(Math.max(...drunk), 'l') },
        ]}
      />
    </StatisticsPage>
  );
}

const meta = {
  component: Water,
  decorators: [
    (Story) => (
      <Box flex={1} margin={-16}>
        <Story />
      </Box>
    ),
  ],
} satisfies Meta<typeof Water>;
export default meta;

type Story = StoryObj<typeof meta>;

/**
 * `getByRole` doesn't wait, so the control must already be on the screen.
 */
const press = (role: string, name: string) => userEvent.click(screen.getByRole(role, { name }));

export const Week: Story = {};
export const Month: Story = { play: () => press('radio', 'Month') };
export const Loading: Story = { args: { status: 'loading' } };

export const EachUnitKeepsItsPlace: Story = {
  play: async () => {
    await press('button', 'Earlier');
    await press('button', 'Earlier');
    await screen.findByText('Nothing was recorded in this period.');
    await press('radio', 'Day');
    // The day is still at offset 0, so this press must leave it at today, as the next line checks.
    await press('button', 'Later');
    await screen.findByText('Today');
    await press('radio', 'Week');
    // The two steps back were made in weeks, so the week must still be at -2 after the visit to
    // the days.
    await expect(screen.getByText(periodTitle(periodOf('week', -2, new Date()), new Date()))).toBeVisible();
  },
};
