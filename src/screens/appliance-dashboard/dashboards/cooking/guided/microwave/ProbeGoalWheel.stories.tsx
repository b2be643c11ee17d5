/*
 * Checks in a story that going back from the temperature wheel returns to the probe question
 * within the same page instead of leaving it.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, waitFor } from 'storybook/test';
import { openPages } from '@/_shared/blocks/pagesInStory';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { NavigationService } from '@/app/core/NavigationService';
import { ProbeGoalWheel } from './ProbeGoalWheel';

const facts = { programs: undefined, probeSetting: undefined, probeObstacle: undefined, series: undefined };

export default { title: 'Guided cooking/Core temperature' } satisfies Meta;

export const LeadsBackToTheProbe: StoryObj = {
  render: () => (
    <StoryStack>
      <ProbeGoalWheel chosen={{}} facts={facts as never} params={{}} entry={{} as never} change={fn()} />
    </StoryStack>
  ),
  async play() {
    await screen.findByRole('slider');
    NavigationService.goBack();
    const shown = () => NavigationService.getNavigation()?.getCurrentRoute();
    // The wheel's step back writes this route parameter, so its value shows that the back action
    // was caught.
    await waitFor(() => expect(shown()?.params).toEqual({ asksTemperature: false }));
    // The story's page is still on top, so nothing was popped.
    await expect(openPages()).toEqual(['First', 'Before', 'Story']);
  },
};
