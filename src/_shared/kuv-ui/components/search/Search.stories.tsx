/*
 * Shows the search radar in its states and the step indicator at several points of a flow, each as
 * a Storybook story. The radar story takes its args from the controls, while the step indicators
 * have fixed values.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CurrentStepIndicator } from './CurrentStepIndicator';
import { SearchRadar } from './SearchRadar';
import { RadarType } from './model/RadarType';

/**
 * The choices for `status` come from `RadarType`, so a new value there turns up in the control by
 * itself.
 */
const meta = {
  component: SearchRadar,
  args: { status: 'SEARCHING', iconName: 'appliances-air-conditionair' },
  argTypes: { status: { control: 'select', options: Object.values(RadarType) } },
} satisfies Meta<typeof SearchRadar>;
export default meta;

type Story = StoryObj<typeof meta>;

/**
 * The first radar follows the `status` control; the next ones run through `RadarType` from its
 * second value on, and `ERROR` is crossed out. The last radar ignores the args and shows an
 * illustration with a shadow.
 */
export const Radar: Story = {
  render: (args) => (
    <Box gap={16} flexDirection="row" flexWrap="wrap">
      {[args.status, ...Object.values(RadarType).slice(1)].map((status) => (
        <Box key={status} gap={4}>
          <SearchRadar {...args} status={status} crossed={status === 'ERROR'} />
          <Typography variant="body_sm_regular" textAlign="center">
            {status}
          </Typography>
        </Box>
      ))}
      <SearchRadar
        shadow
        bgColor={colors.solidWhite}
        gradientColor={colors.shadowLight}
        svgComponent={<Illustration name="SEARCH" size="lg" />}
      />
    </Box>
  ),
};

/**
 * Covers the first step, a middle one, the last one and a finished flow, where index 3 of 3 fills
 * everything. NaN as the number of steps must give an empty bar rather than a crash.
 */
export const Steps: Story = {
  render: () => (
    <Box gap={16}>
      <CurrentStepIndicator stepsNumber={4} currentStepIndex={0} />
      <CurrentStepIndicator stepsNumber={5} currentStepIndex={2} />
      <CurrentStepIndicator stepsNumber={3} currentStepIndex={2} />
      <CurrentStepIndicator stepsNumber={3} currentStepIndex={3} />
      <CurrentStepIndicator stepsNumber={Number.NaN} currentStepIndex={7} />
    </Box>
  ),
};
