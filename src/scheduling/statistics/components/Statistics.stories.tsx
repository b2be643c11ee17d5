/*
 * Shows the cards for a single figure together in Storybook, with fixed data. One program card has
 * an icon but no title, the other a title and an ingredient but no icon.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Box } from '@/_shared/design-system/components/Box';
import { GrillFan } from '@/generated/icons/oven';
import { MostUsedProgramCard } from '../programs/components/MostUsedProgramCard';
import { StatisticsCard } from './StatisticsCard';

/**
 * The first card gets a row of its own, where its `flex: 1` stretches it over the width.
 */
const Figures = () => (
  <Box gap={8}>
    <Box flexDirection="row">
      <StatisticsCard iconName="clock" value="12h" description="Running time" />
    </Box>
    <Box flexDirection="row" gap={8}>
      <MostUsedProgramCard item={{ counter: 12, programName: 'PROGRAMS.OV.FAN_GRILL' }} programIcon={GrillFan} />
      <MostUsedProgramCard
        item={{ counter: 3, programName: 'PROGRAMS.OV.FAN', title: 'Lasagne', mainIngredient: 'Pasta' }}
      />
    </Box>
  </Box>
);

const meta = { component: Figures } satisfies Meta<typeof Figures>;
export default meta;

export const OfOneFigure: StoryObj<typeof meta> = {};
