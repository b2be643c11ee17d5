/*
 * Shows a page frame with content and in its loading, empty, failed and offline states, and tests
 * its behaviour in some of them. The play functions press buttons as a person would and then check
 * the spies or what can be seen and hit. The last two stories hold state of their own, because
 * they test a transition: the network coming back, and loaded content taking the loader's place.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useEffect, useEffectEvent, useState } from 'react';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { Box } from '../Box';
import { ActionButton } from '../button/ActionButton';
import { DesignSystemProvider } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { PageFrame } from './PageFrame';
import { PageSection } from './PageSection';

/**
 * Shared by the stories through the args of `meta`, so the tests that count its calls clear it
 * first.
 */
const onRetry = fn();

const meta = {
  component: PageFrame,
  decorators: [
    (Story) => (
      <Box flex={1} margin={-16}>
        <Story />
      </Box>
    ),
  ],
  args: { title: 'Schedules', onBack: fn(), onRetry },
} satisfies Meta<typeof PageFrame>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Ready: Story = {
  args: {
    subtitle: 'Programs that start by themselves',
    action: { iconMonochromeName: 'icon.cross.help', accessibilityLabel: 'Help', onPress: fn() },
    buttons: { buttonPrimary: { label: 'Add schedule', onPress: fn() } },
    children: ['Weekdays', 'Weekend', 'Holidays'].map((title) => (
      <PageSection key={title} title={title}>
        {['Cotton 40 °C', 'Quick wash'].map((program) => (
          <Box key={program} padding={16} backgroundColorKey="kuv_sem_color_surface_containerLow" borderRadius={8}>
            <Typography variant="body_md_regular">{program}</Typography>
          </Box>
        ))}
      </PageSection>
    )),
  },
  play: async ({ args, canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Back' }));
    await expect(args.onBack).toHaveBeenCalledOnce();
  },
};

export const Loading: Story = { args: { status: 'loading' } };

export const Empty: Story = {
  args: {
    status: 'empty',
    emptyState: {
      illustrationName: 'SEARCH',
      title: 'No schedules yet',
      description: 'Let your appliance start when it suits you.',
      button: { label: 'Add schedule', onPress: fn() },
    },
  },
};

/**
 * The title is a single long word, which has no space to break at.
 */
export const Failed: Story = {
  args: { title: 'Energieverbrauchsstatistikübersicht', status: 'failed' },
  play: async ({ canvas }) => {
    onRetry.mockClear();
    await expect(canvas.getByRole('alert')).toHaveTextContent('This didn’t load');
    await userEvent.click(canvas.getByRole('button', { name: 'Try again' }));
    await expect(onRetry).toHaveBeenCalledOnce();
  },
};

export const Offline: Story = { args: { status: 'offline' } };

/** The page was opened without a network, which comes back twice. The second time the page asks by itself. */
export const BackOnline: Story = {
  render: function BackOnline(args) {
    // Counts the presses of "Connect", not the state of the network.
    const [returns, setReturns] = useState(0);
    const [isOnline, setOnline] = useState(false);
    const [isLoading, setLoading] = useState(false);
    // After the first return, `returns` is 1 and the status stays "failed", so the frame has to
    // ask by calling `onRetry`. After the second it is 2, and the page starts loading without it.
    const load = useEffectEvent(() => setLoading(returns > 1));
    // Runs after the effects of the frame, as React runs those of children first. At the second
    // return the frame therefore still has the status "failed" for a moment, and mustn't call
    // `onRetry` on that alone.
    useEffect(() => load(), [returns]);
    return (
      <>
        <DesignSystemProvider isOffline={!isOnline}>
          <PageFrame {...args} status={isLoading ? 'loading' : 'failed'} />
        </DesignSystemProvider>
        <ActionButton label="Disconnect" onPress={() => setOnline(false)} />
        <ActionButton
          label="Connect"
          onPress={() => {
            // React batches both updates, so the network and the count change in the same render.
            setOnline(true);
            setReturns(returns + 1);
          }}
        />
      </>
    );
  },
  play: async ({ canvas }) => {
    onRetry.mockClear();
    await canvas.findByText('You’re offline');
    await userEvent.click(canvas.getByRole('button', { name: 'Connect' }));
    await waitFor(() => expect(onRetry).toHaveBeenCalledOnce());
    await userEvent.click(canvas.getByRole('button', { name: 'Disconnect' }));
    await canvas.findByText('You’re offline');
    await userEvent.click(canvas.getByRole('button', { name: 'Connect' }));
    // The loader shows that the page's own load has begun; only then does it mean something that
    // the count is still one.
    await canvas.findByRole('progressbar');
    await expect(onRetry).toHaveBeenCalledOnce();
  },
};

/** A press that was meant for the loader's page must not reach the buttons that come in its place. */
export const Loaded: Story = {
  render: function Loaded(args) {
    const [isLoaded, setIsLoaded] = useState(false);
    // New spies in each render are enough here, as the test never counts presses.
    const button = (label: string) => ({ label, onPress: fn() });
    return (
      <>
        <PageFrame
          {...args}
          status={isLoaded ? undefined : 'loading'}
          buttons={{ buttonPrimary: isLoaded ? button('Start') : undefined }}
        >
          <ActionButton {...button('Start later')} />
        </PageFrame>
        <ActionButton label="Load" onPress={() => setIsLoaded(true)} />
      </>
    );
  },
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Load' }));
    const buttons = ['Start', 'Start later'].map((name) => canvas.getByRole('button', { name }));
    // Asks the browser what is topmost at the centre of each button: for one at left 20 and 100
    // wide, at x = 70. Anything else lying over it there gives false.
    const whichCanBeHit = () =>
      buttons.map((button) => {
        const { left, top, width, height } = button.getBoundingClientRect();
        return button.contains(document.elementFromPoint(left + width / 2, top + height / 2));
      });
    await expect(whichCanBeHit()).toEqual([false, false]);
    // The menu that comes with a right click swallows its release.
    await userEvent.pointer({ keys: '[MouseRight>]', target: document.body });
    // The press above is never released, so the buttons have to become reachable without that
    // event.
    await waitFor(() => expect(whichCanBeHit()).toEqual([true, true]));
  },
};
