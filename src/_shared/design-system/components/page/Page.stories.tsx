/*
 * Shows the progress stepper in three forms, two headings and an empty state together. There is no
 * play function, so nothing is asserted here.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { fn } from 'storybook/test';
import { Box } from '../Box';
import { EmptyState } from './EmptyState';
import { Heading } from './Heading';
import { ProgressStepper } from './ProgressStepper';

/**
 * `currentStep` 2 goes with the label "Step 3 of 4". The args reach the first two steppers only.
 */
const meta = {
  component: ProgressStepper,
  args: { variant: 'discrete', steps: 4, currentStep: 2, currentProgress: 40, accessibilityLabel: 'Step 3 of 4' },
} satisfies Meta<typeof ProgressStepper>;
export default meta;

/**
 * The second title is a single long word, which has no space to break at and competes with its
 * link for the width.
 */
export const StepperAndHeadings: StoryObj<typeof meta> = {
  render: (args) => (
    <Box gap={24}>
      <ProgressStepper {...args} />
      <ProgressStepper {...args} showInternalProgress={false} />
      <ProgressStepper variant="continuous" currentProgress={65} accessibilityLabel="Download" />
      <Heading title="Your favourites" link={{ label: 'Show all', onPress: fn() }} />
      <Heading title="Energieverbrauchsstatistikübersicht" link={{ label: 'Show all', onPress: fn() }} bold />
      <EmptyState
        illustrationName="NO_PINNED"
        title="Nothing pinned yet"
        description="Pin the appliances that you use most."
        button={{ label: 'Choose appliances', variant: 'secondary', size: 'sm', onPress: fn() }}
      />
    </Box>
  ),
};
