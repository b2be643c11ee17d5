/*
 * Plays a start with one question before it in a real popup, with a mocked `send` that shows what
 * comes out. The first story cancels, starts again and agrees, and expects a single send in the
 * end. The second makes another appliance the active one while the question is open, and expects
 * the popup to close by itself.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { getStore } from '@/app/core/storeHandle';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { useStart } from '../hooks/useStart';
import type { CommandDetails } from '../model/CommandOrder';
import { restsUnderOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '../state/appliancesSlice';
import { CANCEL, type StartQuestion } from './askInTurn';

const askAboutDoor: StartQuestion<CommandDetails> = async (start, { popup }) => {
  const answer = await popup<'open' | 'shut' | 'closed'>((say) => ({
    id: NotificationIds.WASH_ID.DW_ACTIVATE_OPEN_DOOR,
    notificationTypes: 'immersivePopupV2',
    props: {
      contents: [{ title: 'Open the door at the end?', description: 'The dishes dry better in fresh air.' }],
      primaryButton: { label: 'Open it', onPress: () => say('open') },
      secondaryButton: { label: 'Leave it shut', onPress: () => say('shut') },
      ghostButton: { label: 'Cancel', onPress: () => say('closed') },
    },
  }));
  // The Cancel button gives the same answer as a popup that is closed without one, so both end the
  // start.
  if (answer === 'closed') return CANCEL;
  // "shut" and "hidden" leave the start as it is. With "open", `{ temp: 50 }` becomes `{ temp: 50,
  // openDoor: 1 }` in a copy.
  return answer === 'open' ? { ...start, choices: { ...start.choices, openDoor: 1 } } : start;
};

/** In the app `send` passes the details to `useSendCommand`. */
function StartButton({ send }: { send: (details: CommandDetails) => void }) {
  const { start, isStarting } = useStart({ questions: [askAboutDoor], send });
  // Both calls run in the same press, before React can render `isStarting`, so the loading state
  // of the button can't hold back the second one.
  const pressTwice = () => {
    start({ choices: { temp: 50 } });
    start({ choices: { temp: 50 } });
  };
  return <ActionButton label="Start" isLoading={isStarting} onPress={pressTwice} testID="start" />;
}

const meta = {
  component: StartButton,
  args: { send: fn() },
  decorators: [
    (Story) => (
      <NotificationProvider>
        <Story />
      </NotificationProvider>
    ),
  ],
} satisfies Meta<typeof StartButton>;
export default meta;

export const AsksOnceAndSendsOnce: StoryObj<typeof meta> = {
  async play({ args }) {
    // Cancel comes first, so the second round also shows that a cancelled start doesn't block the
    // next one.
    for (const answer of ['Cancel', 'Open it']) {
      await userEvent.click(screen.getByTestId('start'));
      const button = await screen.findByRole('button', { name: answer });
      // In the second round this also proves that the cancel before it has sent nothing.
      await expect(args.send).not.toHaveBeenCalled();
      await userEvent.click(button);
      // The popup has to be gone before the next round presses the button on the page again.
      await waitFor(() => expect(screen.queryByRole('button', { name: answer })).toBeNull());
    }
    await waitFor(() => expect(args.send).toHaveBeenCalledWith({ choices: { temp: 50, openDoor: 1 } }));
    // Counted only after the awaited call has come, and over both rounds: four calls of `start`
    // lead to one send.
    await expect(args.send).toHaveBeenCalledOnce();
  },
};

/**
 * Wrapped once, outside `render`: a component created there would be a new type each time, and
 * React would mount it afresh and lose its state.
 */
const StartPage = restsUnderOther(StartButton);

/** The answer would start the other one. */
export const EndsUnderAPageOfAnotherAppliance: StoryObj<typeof meta> = {
  parameters: { slices: [appliancesSlice] },
  render: (args) => <StartPage {...args} />,
  async play() {
    await userEvent.click(screen.getByTestId('start'));
    await screen.findByRole('button', { name: 'Open it' });
    // Nobody has answered yet, so only the change of the active appliance can close the question.
    getStore().dispatch(appliancesSlice.actions.setActiveApplianceId('other'));
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Open it' })).toBeNull());
  },
};
