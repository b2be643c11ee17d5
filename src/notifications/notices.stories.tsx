/*
 * Stories of popups and toasts, whose plays also test them. A button raises a notice through
 * `useNotification`, or the play dispatches one into the store for a small component below
 * `NotificationProvider` to show; the plays then look for it with `screen`, in the whole document.
 * Popups wait for one another, as toasts do, so several plays close one to see the next. The
 * callbacks share `handler`, whose calls are counted or compared. The last two stories check where
 * a toast stands above a page's buttons, and that a tip on a covered page holds nothing back.
 */
import { NavigationContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';
import { expect, fn, screen, spyOn, userEvent, waitFor, within } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { addTexts } from '@/app/core/translate';
import { NoticeFoot } from './components/NoticeFoot';
import { useServiceCommunications } from './manager/useServiceCommunications';
import { useShownNotice } from './manager/useShownNotice';
import type { Notice } from './model/Notice';
import { NotificationIds } from './model/NotificationIds';
import { NotificationProvider } from './NotificationProvider';
import { popupEpics } from './popupEpics';
import { notificationsSlice } from './state/notificationsSlice';
import { popupsSlice } from './state/popupsSlice';
import { useNotification, type Notifications } from './useNotification';
import { useTurn } from './useTurn';

const { GENERAL_ID, WASH_ID, COOK_ID } = NotificationIds;

interface StageProps {
  /** The notices that each button shows. */
  notices: Record<string, (notifications: Notifications) => void>;
}

/**
 * A component of its own, because the hook has to be called below the provider, which `Stage`
 * itself renders.
 */
function Buttons({ notices }: StageProps) {
  const notifications = useNotification();
  return (
    <View style={{ gap: 8 }}>
      {Object.entries(notices).map(([label, raise]) => (
        <ActionButton key={label} label={label} variant="secondary" onPress={() => raise(notifications)} />
      ))}
    </View>
  );
}

const Stage = (props: StageProps) => (
  <NotificationProvider>
    <Buttons {...props} />
  </NotificationProvider>
);

const handler = fn();

/**
 * Storybook replaces lists in parameters instead of joining them, so a story that gives its own
 * `slices` has to name `popupsSlice` again if it needs it.
 */
const meta = {
  component: Stage,
  parameters: { slices: [popupsSlice], epics: popupEpics },
  // Storybook runs a function returned from here as clean-up. `mockClear` returns the mock, which
  // is a function, so `void` keeps it back.
  beforeEach: () => void handler.mockClear(),
} satisfies Meta<typeof Stage>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Toasts: Story = {
  args: {
    notices: {
      Error: ({ toastMessage }) =>
        toastMessage(GENERAL_ID.SOMETHING_WENT_WRONG, {
          message: 'Something went wrong.',
          icon: 'exclamation-circle',
          closeAction: handler,
        }),
      Removed: ({ toastMessage }) =>
        toastMessage(NotificationIds.SMART_INVENTORY_ID.POSITION_DELETED, {
          message: 'The shelf “Cellar, left of the door” was removed.',
          undoAction: handler,
        }),
      // With 300 milliseconds it goes by itself during the play; that counts as closing and calls
      // `closeAction` too.
      Copied: ({ toastMessage }) =>
        toastMessage(NotificationIds.GENERAL_SETTINGS_ID.SERIAL_NUMBER_SUCCESSFULLY_COPIED, {
          message: 'Serial number copied',
          icon: 'copy',
          iconWithBG: true,
          buttonCloseText: 'Got it',
          duration: 300,
          closeAction: handler,
        }),
      Joined: ({ toastMessageV2 }) =>
        toastMessageV2(NotificationIds.MULTIACCOUNT_ID.INVITATION_REQUEST_CONFIRMED, {
          text: 'You now share the home of Ada.',
          icon: { name: 'icon.cross.info' },
          closeAction: handler,
        }),
    },
  },
  play: async ({ canvas }) => {
    const press = (name: string) => userEvent.click(canvas.getByRole('button', { name }));
    await press('Error');
    await press('Removed');
    await press('Joined');
    await screen.findByText('Something went wrong.');
    // All three are raised by now, but the other two wait until the first is gone.
    await expect(screen.getAllByRole('alert')).toHaveLength(1);

    // The second click must neither call `closeAction` again nor close the toast that follows.
    // With the undo of the next one that makes two calls.
    await userEvent.dblClick(screen.getByRole('button', { name: 'Close' }));
    await userEvent.click(await screen.findByRole('button', { name: 'Undo' }));
    await screen.findByText('You now share the home of Ada.');
    await expect(handler).toHaveBeenCalledTimes(2);

    await press('Copied');
    // This closes the toast of 'Joined', which is the third call. The one of 'Copied' then runs
    // out by itself, the fourth.
    await userEvent.click(screen.getByRole('button', { name: 'Close' }));
    await screen.findByText('Serial number copied');
    await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
    await expect(handler).toHaveBeenCalledTimes(4);
  },
};

export const ImmersivePopup: Story = {
  args: {
    notices: {
      Start: ({ immersivePopup }) =>
        immersivePopup(COOK_ID.START_PROGRAM, {
          imageUri: 'FAVOURITE',
          title: 'Start without preheating?',
          description: 'This program works best in a hot oven.',
          tipText: 'Preheating takes about 8 minutes.',
          primaryButtonText: 'Start now',
          secondaryButtonText: 'Preheat first',
          isCloseButtonVisible: true,
          dontShowPopupAgainCheckboxVisible: true,
          onPressPrimaryButton: handler,
          completeImmersivePopup: handler,
        }),
      Failed: ({ toastMessage }) =>
        toastMessage(GENERAL_ID.SOMETHING_WENT_WRONG, { message: 'Something went wrong.', duration: 60_000 }),
    },
  },
  play: async ({ canvas }) => {
    const press = (name: string) => userEvent.click(canvas.getByRole('button', { name }));
    // After a "no" the question comes again, ticked or not.
    for (const answer of ['Preheat first', 'Start now']) {
      // The box is ticked in both rounds. That the second one finds the dialog again shows that a
      // refusal doesn't hide it for good.
      await press('Start');
      const dialog = await screen.findByRole('dialog', { name: 'Start without preheating?' });
      // The pattern leaves out the close button. The main answer has to come first in the
      // document.
      const buttons = within(dialog).getAllByRole('button', { name: /first|now/ });
      await expect(buttons.map(({ textContent }) => textContent)).toEqual(['Start now', 'Preheat first']);
      await userEvent.click(screen.getByRole('checkbox', { name: 'Don’t show this again' }));
      await userEvent.dblClick(screen.getByRole('button', { name: answer }));
      await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    }
    // Two calls for two rounds of double clicks: one with `true` and one without arguments, in
    // this order. A second click that also reached the mock would make the list longer.
    await expect(handler.mock.calls).toEqual([[true], []]);
    // Read from the store, since a closed dialog alone doesn't tell whether the answer is
    // remembered.
    const isHidden = () => popupsSlice.selectors.getPopup(getStore().getState(), COOK_ID.START_PROGRAM);
    await waitFor(() => expect(isHidden()).toBe(true));

    // A toast is seen, and can be closed, while a popup is open.
    await press('Failed');
    await screen.findByRole('alert');
  },
};

export const ToastWaitsForThePhone: Story = {
  args: { notices: { Failed: ({ toastMessageV2 }) => toastMessageV2('', { text: 'Still on', timeout: 500 }) } },
  async play({ canvas }) {
    await userEvent.click(canvas.getByRole('button', { name: 'Failed' }));
    await screen.findByText('Still on');
    // The state is changed before the event, so that a listener that reads it finds the new one.
    const tab = spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
    document.dispatchEvent(new Event('visibilitychange'));
    // Twice the timeout of 500 milliseconds. The toast is still there afterwards only if hidden
    // time doesn't use it up.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    tab.mockRestore();
    document.dispatchEvent(new Event('visibilitychange'));
    await expect(screen.queryByText('Still on')).toBeVisible();
  },
};

export const Tutorial: Story = {
  args: {
    notices: {
      Show: ({ tutorialPopup }) =>
        tutorialPopup(COOK_ID.START_PROGRAM, {
          items: [{ title: 'Preheat first', description: 'Bread rises best in a hot oven.' }],
          confirmButtonText: 'Done',
          confirmButtonAction: () => handler('confirmed'),
          cancelButtonAction: () => handler('cancelled'),
          onModalHide: () => handler('hidden'),
        }),
    },
  },
  play: async ({ canvas }) => {
    for (const name of ['Done', 'Close']) {
      await userEvent.click(canvas.getByRole('button', { name: 'Show' }));
      const dialog = await screen.findByRole('dialog', { name: 'Preheat first' });
      // More than one button in the dialog can go by the name, so the last one is taken.
      await userEvent.click(within(dialog).getAllByRole('button', { name }).at(-1)!);
      await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    }
    // `onModalHide` has to follow both ways out, after the callback of the pressed button.
    await expect(handler.mock.calls.flat()).toEqual(['confirmed', 'hidden', 'cancelled', 'hidden']);
  },
};

export const Alarm: Story = {
  args: {
    notices: {
      Stop: ({ immersivePopup }) =>
        immersivePopup(WASH_ID.MAINTENANCE_RESET_COUNTER, {
          isBgRed: true,
          title: 'Reset the counter?',
          description: 'The next reminder then comes after another 60 cycles. This can’t be undone.',
          primaryButtonText: 'Reset',
          secondaryButtonText: 'Cancel',
        }),
    },
  },
  // The play ends with the popup open, so that the red background stays in view.
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Stop' }));
    await screen.findByRole('button', { name: 'Reset' });
  },
};

export const StandardPopup: Story = {
  args: {
    notices: {
      Leave: ({ immersivePopupV2 }) =>
        immersivePopupV2(NotificationIds.MULTIACCOUNT_ID.REMOVE_USER_FROM_GROUP, {
          illustrationName: 'DANGER',
          contents: [{ title: 'Leave the family group?', description: 'You will no longer see its appliances.' }],
          primaryButton: { label: 'Leave group', variant: 'dangerPrimary', onPress: handler },
          ghostButton: { label: 'Cancel', onPress: handler },
        }),
    },
  },
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Leave' }));
    await screen.findByRole('dialog', { name: 'Leave the family group?' });
    await expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
    await userEvent.click(screen.getByRole('button', { name: 'Cancel' }));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  },
};

export const FullScreen: Story = {
  args: {
    notices: {
      Welcome: ({ fullScreenPopup }) =>
        fullScreenPopup(GENERAL_ID.COMING_SOON, {
          illustrationName: 'WELCOME',
          title: 'Good to have you here',
          description: 'Add your first appliance and see what it does, wherever you are.',
        }),
      Ask: ({ modalPopup }) =>
        modalPopup(COOK_ID.DELETE_SCHEDULE, { title: 'Delete this schedule?', onConfirmClick: handler }),
    },
  },
  play: async ({ canvas }) => {
    // 'Ask' is raised first, so its popup has to be answered before that of 'Welcome' is. The
    // latter names no button text and gets 'Got it'.
    await userEvent.click(canvas.getByRole('button', { name: 'Ask' }));
    await userEvent.click(canvas.getByRole('button', { name: 'Welcome' }));
    await userEvent.click(await screen.findByRole('button', { name: 'Confirm' }));
    await expect(handler).toHaveBeenCalledOnce();
    await userEvent.click(await screen.findByRole('button', { name: 'Got it' }));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  },
};

/**
 * `useShownNotice` needs a notice, and a hook can't be called conditionally, so `FromCloud`
 * renders this component only when there is one. It has no key, so it can stay mounted while its
 * notice changes.
 */
function Shown({ notice }: { notice: Notice }) {
  useShownNotice(notice);
  return null;
}

function FromCloud() {
  const notice = useAppSelector(notificationsSlice.selectors.getActiveNotification);
  return notice ? <Shown notice={notice} /> : null;
}

export const PressedInThePhonesOwnList: Story = {
  args: { notices: {} },
  parameters: { slices: [notificationsSlice] },
  render: () => (
    <NotificationProvider>
      <FromCloud />
    </NotificationProvider>
  ),
  async play() {
    const { dispatch } = getStore();
    const { storeActiveNotification, noticeAnswered } = notificationsSlice.actions;
    for (const historyId of ['First', 'Second', 'Third'])
      dispatch(storeActiveNotification({ type: historyId, uiType: 'IMMERSIVE_POPUP', title: historyId, historyId }));
    await screen.findByRole('dialog', { name: 'First' });
    // 'Second' is answered while it waits behind 'First', which has to take it out of the queue
    // unseen. Answering 'First' closes the popup that is shown, and 'Third' is next.
    dispatch(noticeAnswered({ type: 'Second', historyId: 'Second' }));
    dispatch(noticeAnswered({ type: 'First', historyId: 'First' }));
    await screen.findByRole('heading', { name: 'Third' });
  },
};

export const SeenHoursLater: Story = {
  ...PressedInThePhonesOwnList,
  async play() {
    addTexts({ HOT: 'Careful, it’s **hot**.' });
    const { now } = Date;
    // Stores a notice as if it had come `minutesAgo`. The clock is wrong only during the dispatch,
    // so the popup itself reckons with the real time.
    const tell = (title: string | undefined, minutesAgo: number) => {
      const notice = { type: 'END_CYCLE', uiType: 'IMMERSIVE_POPUP', title, message: 'HOT' } as const;
      const at = now() - minutesAgo * 60_000;
      Date.now = () => at;
      getStore().dispatch(notificationsSlice.actions.storeActiveNotification(notice));
      Date.now = now;
    };
    // The time before the text is optional, and the group is undefined when there is none. 600
    // minutes are 10 hours, so a play at 15:00 gets a time of today, and one at 8:00 a time of
    // yesterday. The asterisks must be gone from the text.
    const text = /((?:Today|Yesterday), \d+:\d\d)?\s*Careful, it’s hot\./;
    const since = () => text.exec(screen.getByRole('dialog').textContent)![1];
    tell('Hob', 600);
    tell('Oven', 600);
    await screen.findByRole('dialog', { name: 'Hob' });
    await expect(since()).toBeDefined();
    // Told once more, while its popup waits.
    tell('Oven', 1);
    await userEvent.click(screen.getByRole('button', { name: 'Got it' }));
    await screen.findByRole('dialog', { name: 'Oven' });
    // The second telling, a minute ago, has replaced the time of the waiting notice, and one so
    // recent is shown without a time.
    await expect(since()).toBeUndefined();
    await userEvent.click(screen.getByRole('button', { name: 'Got it' }));
    // A popup without a title is named by its text, as it's shown.
    tell(undefined, 1);
    await screen.findByRole('dialog', { name: 'Careful, it’s hot.' });
  },
};

function FromMaker() {
  useServiceCommunications();
  return null;
}

export const MessagesOfTheMaker: Story = {
  args: { notices: {} },
  parameters: { slices: [notificationsSlice, popupsSlice] },
  render: () => (
    <NotificationProvider>
      <FromMaker />
    </NotificationProvider>
  ),
  async play() {
    const titles = ['A new version is here', 'Our service rests on Sunday'];
    // These have no `id`, which the type allows. The loop expects their popups one after another,
    // in the order of the list.
    getStore().dispatch(notificationsSlice.actions.storeServiceCommunications(titles.map((title) => ({ title }))));
    for (const name of titles) {
      await screen.findByRole('heading', { name });
      await userEvent.click(screen.getByRole('button', { name: 'Got it' }));
      await waitFor(() => expect(screen.queryByRole('heading', { name })).toBeNull());
    }
  },
};

export const AboveThePagesButtons: Story = {
  args: { notices: {} },
  render: () => (
    <View style={{ height: 600 }}>
      <PageFrame title="Check-up" buttons={{ buttonPrimary: { label: 'Start', onPress: handler } }} />
      <NoticeFoot>
        <View testID="toast" style={{ height: 48 }} />
      </NoticeFoot>
    </View>
  ),
  async play() {
    const edgeOf = (element: HTMLElement) => element.getBoundingClientRect();
    const button = await screen.findByRole('button', { name: 'Start' });
    // `bottom` counts from the top of the window, so this is the free height below the toast. With
    // a button 48 high it has to be over 63, which leaves room for the button and a gap.
    const room = () => window.innerHeight - edgeOf(screen.getByTestId('toast')).bottom;
    await waitFor(() => expect(room()).toBeGreaterThan(edgeOf(button).height + 15));
  },
};

/**
 * A covered page as far as the tip needs it: it isn't focused. `as never` below lets this partial
 * object pass as a navigation object.
 */
const coveredPage = { isFocused: () => false };
/**
 * Asks for its turn as soon as it's mounted, before the popup is raised. If it got it on a covered
 * page, the popup would have to wait behind something that nobody sees.
 */
const Tip = () => useTurn(true) && <View testID="tip" />;

export const WhileATipsPageIsCovered: Story = {
  args: {
    notices: { Finish: ({ immersivePopup }) => immersivePopup(COOK_ID.START_PROGRAM, { title: 'Dinner is ready' }) },
  },
  render: (args) => (
    <NotificationProvider>
      <NavigationContext value={coveredPage as never}>
        <Tip />
      </NavigationContext>
      <Buttons {...args} />
    </NotificationProvider>
  ),
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Finish' }));
    await screen.findByText('Dinner is ready');
    await expect(screen.queryByTestId('tip')).toBeNull();
  },
};
