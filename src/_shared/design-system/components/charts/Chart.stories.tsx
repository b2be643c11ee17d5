/*
 * Shows Chart in each of its kinds and tests what it draws. A story renders panels with fixed
 * data, then its play function looks for a chart by its role and accessible name and checks bars,
 * labels, slices or levels. Chart loads its drawing code on demand, so the first query of a play
 * function waits for an element instead of expecting it at once.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, waitFor, within } from 'storybook/test';
import { DataVizPanelChartType } from '../../model/DataVizPanelChartType';
import { LevelBarType } from '../../model/LevelBarType';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { Chart } from './Chart';

const meta = { component: Chart } satisfies Meta<typeof Chart>;
export default meta;

type Story = StoryObj<typeof meta>;
const blue = '#0A648B';
const light = '#7FB5CC';
const orange = '#D97A00';

const Panel = ({ title, children }: { title: string; children: React.ReactNode }) => (
  <Box padding={12} gap={12} borderRadius={8} backgroundColorKey="kuv_sem_color_surface_containerLow">
    <Typography variant="body_md_bold">{title}</Typography>
    {children}
  </Box>
);

const week = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];
/**
 * Makes one series of points in one colour. Without labels, the label of each point is undefined;
 * surplus labels are unused, as in the last panel of Bars, which has four values and seven names.
 */
const series = (values: readonly number[], color: string, labels?: readonly string[]) =>
  values.map((y, index) => ({ label: labels?.[index], y, color }));

export const Bars: Story = {
  render: () => (
    <Box gap={16}>
      <Panel title="Energy this week, in kWh">
        <Chart
          chartType={DataVizPanelChartType.BAR}
          chartData={[series([2, 0.1, 1, 3, 0, 4, 2], blue, week), series([1, 0.2, 0, 1, 0, 2, 0], light, week)]}
        />
      </Panel>
      <Panel title="Energy this month, in kWh">
        <Chart
          chartType={DataVizPanelChartType.BAR}
          chartData={[
            series(
              Array.from({ length: 31 }, (_, day) => (day * 7) % 5),
              blue,
            ),
          ]}
        />
      </Panel>
      <Panel title="Water this year">
        <Chart
          chartType={DataVizPanelChartType.BAR}
          chartData={[series([820, 640, 700, 910, 1230, 990, 480, 300, 760, 800, 850, 990], blue)]}
        />
      </Panel>
      <Panel title="Nothing yet, and values that are none">
        <Chart chartType={DataVizPanelChartType.BAR} chartData={[series([Number.NaN, -3, 0, Infinity], blue, week)]} />
      </Panel>
    </Box>
  ),
  // The 10 paths expected below are the values above 0: 2, 0.1, 1, 3, 4 and 2 in the first series,
  // 1, 0.2, 1 and 2 in the second.
  play: async ({ canvas }) => {
    // The name holds the sums of both series: 2 + 1 = 3 for Monday, and 0.1 + 0.2 for Tuesday,
    // which would read 0.30000000000000004 if it weren't rounded.
    const bars = await canvas.findByRole('img', { name: /^Mon: 3, Tue: 0\.3, / });
    // The parts of the bars; those without a value aren't drawn.
    await waitFor(() => expect(bars.querySelectorAll('path[fill]')).toHaveLength(10));
    // Each chart chooses its labels once it has been measured.
    await expect(await canvas.findByText('Nov')).toBeVisible();
    // No labels are passed for the month or the year, so "31" and "Nov" have to come from the
    // chart itself.
    await expect(await canvas.findByText('31')).toBeVisible();
  },
};

/**
 * The first point of the heating curve is at x 0 and the other six are at x 100, so the line falls
 * from 55 to 35 in one straight stretch although it has six labels. In the second solar series,
 * NaN on Wednesday leaves a gap.
 */
export const Areas: Story = {
  render: () => (
    <Box gap={16}>
      <Panel title="Heating curve">
        <Chart
          chartType={DataVizPanelChartType.STACKED_AREA}
          showXLabels
          customYLabels={['0', '20', '40', '60', '80', '100']}
          chartData={[
            [
              ...['-10', '-5', '0', '5', '10', '15'].map((label, index) => ({
                label,
                x: index ? 100 : 0,
                y: index ? 35 : 55,
                color: '#B4481A',
              })),
              { label: '', x: 100, y: 35, color: '#B4481A' },
            ],
          ]}
        />
      </Panel>
      <Panel title="Solar energy">
        <Chart
          chartType={DataVizPanelChartType.STACKED_AREA}
          showXLabels
          chartData={[
            week.map((label, x) => ({ label, x, y: [3.2, 4.1, 2.2, 5.6, 6.1, 5.9, 4.4][x]!, color: orange })),
            week.map((label, x) => ({ label, x, y: [1.1, 2.4, Number.NaN, 3.1, 2, 4, 1][x]!, color: blue })),
          ]}
        />
      </Panel>
      <Panel title="Without data">
        <Chart chartType={DataVizPanelChartType.STACKED_AREA} showXLabels />
      </Panel>
    </Box>
  ),
  play: async ({ canvas }) => {
    const curve = await canvas.findByRole('img', { name: /^-10: 55/ });
    const left = async (text: string) => (await within(curve).findByText(text)).getBoundingClientRect().left;
    // All labels have the same position, so they are distributed along the axis.
    await expect((await left('15')) - (await left('10'))).toBeGreaterThan(30);
    await expect((await left('-5')) - (await left('-10'))).toBeGreaterThan(30);
  },
};

export const Rings: Story = {
  render: () => (
    <Box gap={16}>
      <Panel title="Where the energy comes from">
        <Chart
          chartType={DataVizPanelChartType.PIE}
          pieIcon="icon.ener.appliance-inverter"
          chartData={[
            { x: 'Sun', y: 62, color: orange },
            { x: 'Battery', y: 21, color: light },
            { x: 'Grid', y: 17, color: blue },
            { x: 'Wind', y: 0, color: 'red' },
          ]}
        />
      </Panel>
      <Panel title="Without data">
        <Chart chartType={DataVizPanelChartType.PIE} />
      </Panel>
    </Box>
  ),
  play: async ({ canvas }) => {
    const ring = await canvas.findByRole('img', { name: 'Sun 62, Battery 21, Grid 17, Wind 0' });
    // Wind has the value 0: it's part of the accessible name but gets no slice. The icon lies
    // outside the element with the role "img", so its paths aren't counted.
    await expect(ring.querySelectorAll('path')).toHaveLength(3);
  },
};

/**
 * The colour comes from a hook, which must run inside a component; hence the story's render
 * function returns this one.
 */
function LevelBars() {
  const { kuv_sem_color_indicator_primary: color } = useDesignSystem().semanticTkn.colors;
  return (
    <Box gap={16}>
      <Panel title="Level bars">
        <Chart
          chartType={DataVizPanelChartType.LEVEL_BAR}
          medium={{}}
          chartData={[
            { x: 'Kitchen', y: 3, color },
            { x: 'Bathroom', y: 9, color },
            { x: 'Hauswirtschaftsraum im Untergeschoss', y: 5, color },
          ]}
        />
      </Panel>
      <Panel title="Hot water">
        <Chart
          chartType={DataVizPanelChartType.LEVEL_BAR}
          levelBarType={LevelBarType.COMPARISON}
          min={{ value: 0, label: '45 °C' }}
          max={{ value: 15, label: '60 °C' }}
          chartData={[{ x: 'Temperature', y: 10, color }]}
        />
      </Panel>
      <Chart />
    </Box>
  );
}

export const Levels: Story = {
  render: () => <LevelBars />,
  // Levels are percentages of the range: Temperature is 10 on a scale from 0 to 15, which rounds
  // to 67. If its bound of 0 were taken as missing, the smallest value, 10, would replace it and
  // the level would be 0.
  play: async ({ canvas }) => {
    const level = async (name: string) =>
      (await canvas.findByRole('progressbar', { name })).getAttribute('aria-valuenow');
    // All bars share the scale from the smallest to the largest value.
    await expect(await level('Kitchen')).toBe('0');
    await expect(await level('Bathroom')).toBe('100');
    // A bound of 0 is a value, not a missing one.
    await expect(await level('Temperature')).toBe('67');
    // An empty medium object still gives each of the three bars the default label. Temperature has
    // no medium and so no such text.
    await expect(canvas.getAllByText('Medium')).toHaveLength(3);
    await expect(canvas.getByText('CHART AREA')).toBeVisible();
  },
};
