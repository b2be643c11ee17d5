/*
 * Puts small visual parts and charts side by side in Storybook, with ordinary and extreme input.
 * The args belong to CounterBadge and are used by Marks alone; the other stories render fixed
 * content. Explanation opens and closes a drawer whose state lives in Explained. ModesUsed and
 * Courses wait for their charts and then compare accessible names or tooltip texts, so those
 * expected strings change with the sample data.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { DividerLine } from '@/_shared/design-system/components/lists/DividerLine';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { ButtonTextPill } from '../text-buttons/ButtonTextPill';
import { ButtonTextPrimary } from '../text-buttons/ButtonTextPrimary';
import { BarChartMultiData } from '../charts/BarChartMultiData';
import { CircularProgressIndicator } from './CircularProgressIndicator';
import { CounterBadge } from './CounterBadge';
import { Divider } from './Divider';
import { HorizontalGradient } from './HorizontalGradient';
import { InfoDrawerModal } from './InfoDrawerModal';
import { KitBadge } from './KitBadge';
import { OutlinedLabel } from './OutlinedLabel';
import { RenderWhen } from './RenderWhen';
import { RightTriangle } from './RightTriangle';
import { SimpleProgressiveBar } from './SimpleProgressiveBar';
import { StatisticsChart } from '../charts/StatisticsChart';
import { TemperatureChart } from '../charts/TemperatureChart';

const meta = {
  component: CounterBadge,
  args: { value: 12, backgroundColor: colors.veniceBlu, isTextBold: false, px: 12, py: 2 },
} satisfies Meta<typeof CounterBadge>;
export default meta;

type Story = StoryObj<typeof meta>;

/**
 * Spread onto Box as props. `as const` keeps the literal types, as a plain `string` would not fit
 * a prop such as `flexDirection`.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;
const herbs = ['Basil', 'Thyme', 'Parsley', 'Rosemary', 'Coriander', 'Petersilienwurzel'];

/**
 * Includes the edge cases: 130 percent, which is drawn as 100, a bar without a label, which takes
 * the translated default, and a missing percentage. That one gets the key 0, so 0 must not be
 * added to the list beside it.
 */
export const Marks: Story = {
  render: (args) => (
    <Box gap={16}>
      <Box {...row}>
        <CounterBadge {...args} />
        <CounterBadge {...args} value="99+" isTextBold customTextStyle={{ fontSize: 20 }} />
        <OutlinedLabel text="Ready" backgroundColor={colors.veniceBlu} />
        <OutlinedLabel text="Paused" textColor={colors.mineShaft} borderColor={colors.silverChalice} px={8} py={2} />
        <KitBadge label="NEW" />
        <KitBadge label="Beta" variant="light-blue" />
        <RenderWhen isTrue={false}>
          <KitBadge label="Hidden" />
        </RenderWhen>
      </Box>
      <Divider />
      <DividerLine />
      <SimpleProgressiveBar percentageOfCompletion={40} accessibilityLabel="Battery" />
      <SimpleProgressiveBar percentageOfCompletion={130} gradientColors={[colors.malibu, colors.veniceBlu]} />
      <SimpleProgressiveBar variant="LOADING" />
      <Box {...row}>
        {[undefined, 1, 25, 50, 75, 99, 100].map((percentage) => (
          <CircularProgressIndicator
            key={percentage ?? 0}
            percentage={percentage}
            colorIndicator={colors.veniceBlu}
            size={40}
          />
        ))}
      </Box>
      <Box height={20}>
        <RightTriangle x={10} y={10} />
      </Box>
      <HorizontalGradient>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ gap: 8, padding: 20 }}>
          {herbs.map((name) => (
            <ButtonTextPill key={name} onPress={fn()}>
              {name}
            </ButtonTextPill>
          ))}
        </ScrollView>
      </HorizontalGradient>
    </Box>
  ),
};

/**
 * InfoDrawerModal keeps no state, so this holds it: the button sets it to true and `closeAction`
 * back to false.
 */
function Explained() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ButtonTextPrimary onPress={() => setIsOpen(true)}>What is this?</ButtonTextPrimary>
      <InfoDrawerModal
        visible={isOpen}
        closeAction={() => setIsOpen(false)}
        mainTitle="Suction level"
        description="The higher the level, the louder the robot."
      />
    </>
  );
}

export const Explanation: Story = {
  render: () => <Explained />,
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'What is this?' }));
    // `screen` searches the whole document, so the dialog is found even outside the story's own
    // element. Its name is in capitals because InfoDrawerModal converts the title.
    await screen.findByRole('dialog', { name: 'SUCTION LEVEL' });
    await userEvent.keyboard('{Escape}');
    // The dialog may still be there just after the key press. `queryByRole` gives null for a
    // missing element, where `getByRole` would throw.
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  },
};

const days = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'];
/**
 * Pairs counts with days by position, so `counts` needs seven numbers: a shorter list leaves
 * `count` undefined for the last days.
 */
const usage = (programName: string, color: string, counts: readonly number[]) =>
  days.map((date, index) => ({ date, programName, color, count: counts[index] }));

export const ModesUsed: Story = {
  render: () => (
    <Box gap={16}>
      <BarChartMultiData
        stackGraph
        stackBarsData={[usage('ECO', 'azure', [2, 1, 0, 3, 1, 0, 2]), usage('MAX', '#8d45ad', [0, 1, 1, 0, 2, 0, 0])]}
      />
      <BarChartMultiData
        dataSource={[
          { programName: 'ECO', count: 9, color: 'azure' },
          { programName: 'MAX', count: 4, color: 'orangeyRed' },
        ]}
      />
    </Box>
  ),
  play: async ({ canvas }) => {
    // The name gives the sum of the stacked series for each day: 2 + 0 on Monday and 1 + 1 on
    // Tuesday.
    await canvas.findByRole('img', { name: /^MON: 2, TUE: 2/ });
    await canvas.findByRole('img', { name: 'ECO: 9, MAX: 4' });
  },
};

/**
 * Temperatures are in Fahrenheit, and the tooltip checked below shows Celsius: 59 becomes (59 -
 * 32) × 5 / 9 = 15, and 77 becomes 25.
 */
const forecast = [
  { label: 'MON', temperature: 68, weather: 'Clear', code: 800 },
  { label: 'TUE', temperature: 77, weather: 'Clouds', code: 801 },
  { label: 'WED', temperature: 59, weather: 'Rain', code: 500 },
];

export const Courses: Story = {
  render: () => (
    <Box marginLeft={-16} marginRight={-16}>
      <TemperatureChart title="This week" data={forecast} />
      <StatisticsChart title="Water" emptyText="There is nothing to show yet." />
    </Box>
  ),
  play: async ({ canvas }) => {
    // Fails if two elements have this id, so the second chart, which gets no data, must not render
    // it.
    const chart = await canvas.findByTestId('statistics-chart');
    const { left, top, width } = chart.getBoundingClientRect();
    // `share` is a part of the chart's width, from 0 at the left to 1 at the right, so the test
    // does not depend on the screen's size.
    const touch = (share: number) =>
      userEvent.pointer({ keys: '[MouseLeft]', target: chart, coords: { x: left + share * width, y: top + 90 } });
    await touch(0.9);
    // The temperature and the weather are separate texts that `toHaveTextContent` reads without a
    // space between them, hence "°CRain".
    await expect(canvas.getByTestId('statistics-tooltip')).toHaveTextContent('WED: 15 °CRain');
    // The second touch has to move the same tooltip to another day. 0.4 lies left of the middle
    // but still belongs to the second of three points.
    await touch(0.4);
    await expect(canvas.getByTestId('statistics-tooltip')).toHaveTextContent('TUE: 25 °CA few clouds');
  },
};
