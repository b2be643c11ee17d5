import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { MostUsedProgramCard } from '../programs/components/MostUsedProgramCard';
import { ChartHeader } from './ChartHeader';
import { StatisticsCard } from './StatisticsCard';
import { StatisticsTabBar } from './StatisticsTabBar';

const Pieces = ({ onArrowPress, onIndexChange }: { onArrowPress: () => void; onIndexChange: () => void }) => (
  <Box gap={16}>
    <StatisticsTabBar firstTitle="Week" secondTitle="Month" firstFocused onIndexChange={onIndexChange} />
    <ChartHeader title="28 December – 3 January" disabledArrows={{ increase: true }} onArrowPress={onArrowPress} />
    <Box flexDirection="row" gap={8}>
      <StatisticsCard iconName="clock" value="12h" description="Running time" />
      <MostUsedProgramCard
        item={{ counter: 3, programName: 'PROGRAMS.OV.FAN', title: 'Lasagne', mainIngredient: 'Pasta' }}
      />
    </Box>
  </Box>
);

const meta = { component: Pieces, args: { onArrowPress: fn(), onIndexChange: fn() } } satisfies Meta<typeof Pieces>;
export default meta;

export const AtTheLatestWeek: StoryObj<typeof meta> = {
  play: async ({ args }) => {
    await userEvent.click(screen.getByRole('button', { name: 'Later' }), { pointerEventsCheck: 0 });
    await expect(args.onArrowPress).not.toHaveBeenCalled();
    await userEvent.click(screen.getByRole('button', { name: 'Earlier' }));
    await expect(args.onArrowPress).toHaveBeenCalledWith('DECREASE');
    await userEvent.click(screen.getByRole('radio', { name: 'Month' }));
    await expect(args.onIndexChange).toHaveBeenCalledWith(1);
  },
};
