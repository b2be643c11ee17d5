/*
 * Shows the parts of a flow in Storybook and checks them with simulated presses. The stories of a
 * step and of the pop-up share one mock for their main button, so each clears it before it counts.
 * The pairing stories share a small component that holds the failure as state, and the last story
 * folds and unfolds a text by its real layout.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { DynamicCard } from '../kit/DynamicCard';
import { TypedText } from '../visuals/TypedText';
import { AnimatedStep } from './AnimatedStep';
import { AnimationWithIllustration } from './AnimationWithIllustration';
import { CarouselWashingDashboardContainer } from './CarouselWashingDashboardContainer';
import { FullScreenPopUpScreen } from './FullScreenPopUpScreen';
import { Loader } from './Loader';
import { MultiStepFlow } from './MultiStepFlow';
import { ShowMoreText } from './ShowMoreText';

/**
 * Lives as long as the module, so its calls add up across stories until mockClear.
 */
const onNext = fn();

const meta = {
  component: MultiStepFlow,
  args: {
    subtitle: 'We found your probe',
    description: 'Choose it to connect it with your oven.',
    stickyBottomPrimary: { label: 'Connect', variant: 'primaryBrand', onPress: onNext },
    stickyBottomSecondary: { label: 'Search again', onPress: fn() },
  },
} satisfies Meta<typeof MultiStepFlow>;
export default meta;

export const Step: StoryObj<typeof meta> = {
  render: (args) => (
    <MultiStepFlow {...args}>
      <DynamicCard title="Fleischthermometer" description="Signal: strong" onNavigationHandler={fn()} />
    </MultiStepFlow>
  ),
  play: async ({ canvas }) => {
    // Without this, a press made earlier in the pop-up story or by hand would count, and
    // toHaveBeenCalledOnce would fail.
    onNext.mockClear();
    await userEvent.click(canvas.getByRole('button', { name: 'Connect' }));
    await expect(onNext).toHaveBeenCalledOnce();
  },
};

/**
 * Plays both states of a pairing in one mounted step: pressing Cancel sets hasFailed, which swaps
 * the title, the illustration and the status together. Nothing sets it back, so a new attempt
 * needs a remount.
 */
function Pairing() {
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <AnimatedStep
      title={hasFailed ? 'Your oven didn’t answer' : 'Looking for your oven'}
      description="Stay near it and keep Bluetooth on."
      stickyBottomChildren={<ActionButton label="Cancel" isFullWidth onPress={() => setHasFailed(true)} />}
    >
      <AnimationWithIllustration
        illustrationName={hasFailed ? 'DANGER' : 'BLUETOOTH'}
        animationStatus={hasFailed ? 'danger' : 'brand'}
      />
    </AnimatedStep>
  );
}

export const Animated: StoryObj = { render: () => <Pairing /> };

export const Failed: StoryObj = {
  render: () => <Pairing />,
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Cancel' }));
    // The title changes through a state update, so the check is repeated until the new text is
    // visible.
    await waitFor(() => expect(canvas.getByText('Your oven didn’t answer')).toBeVisible());
    // Keeps the story running for 300 ms more after the title is there, before it counts as
    // finished.
    await new Promise((resolve) => setTimeout(resolve, 300));
  },
};

/**
 * The same shape as the screen reads from its route: a title, a node as content, and a button text
 * with its action.
 */
const renderData = {
  headerTitle: 'Start the program',
  content: <TypedText>Press “Remote control” on your oven first.</TypedText>,
  buttonText: 'Start',
  onPress: onNext,
  isLeftIconBgRed: true,
};

/**
 * The screen takes no props, so the story supplies a route of its own, with renderData among its
 * params.
 */
export const PopUp: StoryObj = {
  render: () => (
    <NavigationRouteContext value={{ key: 'popup', name: 'FullScreenPopUp', params: { renderData } }}>
      <FullScreenPopUpScreen />
    </NavigationRouteContext>
  ),
  play: async ({ canvas }) => {
    onNext.mockClear();
    await userEvent.click(canvas.getByRole('button', { name: 'Start' }));
    await expect(onNext).toHaveBeenCalledOnce();
  },
};

const setSelectedCommand = fn();

/**
 * The carousel gets tab 1 but no favourites, so its selection falls back to data. The long text is
 * one sentence of 47 characters repeated 6 times, 282 in all, which is meant to exceed three lines
 * at a width of 358.
 */
export const Parts: StoryObj = {
  render: () => (
    <Box gap={16} maxWidth={358}>
      <ShowMoreText>
        <Typography variant="title_md" numberOfLines={1}>
          Cotton 40 °C
        </Typography>
        <Typography variant="body_md_regular" numberOfLines={3}>
          {'For everyday clothes that are normally soiled. '.repeat(6)}
        </Typography>
      </ShowMoreText>
      <ShowMoreText>Short enough.</ShowMoreText>
      <Loader size="small" />
      <CarouselWashingDashboardContainer
        currentTabIndex={1}
        data={['Shirts', 'Towels']}
        setSelectedCommand={setSelectedCommand}
        renderItem={({ item }) => (
          <DynamicCard title={item} description="40 °C, 1 h 35 min" onNavigationHandler={fn()} />
        )}
      />
    </Box>
  ),
  play: async ({ canvas }) => {
    // The link appears only after the text has been laid out twice, in full and then folded, so it
    // has to be awaited. findByRole also fails on a second match, which proves that the short text
    // offers no link.
    const more = await canvas.findByRole('link', { name: 'Show more' });
    const text = canvas.getByText(/everyday clothes/);
    // Read after the link is there, when the text is already folded; any earlier it could be the
    // full height.
    const folded = text.offsetHeight;
    await userEvent.click(more);
    await waitFor(() => expect(text.offsetHeight).toBeGreaterThan(folded));
    await userEvent.click(canvas.getByRole('link', { name: 'Show less' }));
    // Folding has to restore exactly the first height, not just a smaller one.
    await waitFor(() => expect(text.offsetHeight).toBe(folded));
  },
};
