/*
 * Plays the ways out of a page with unsaved changes, and checks whether the question comes and
 * which page is open afterwards. The draft page is the route 'Story', which lies above 'Before'
 * and 'First'. Each story flips a switch first, then saves, goes back or navigates. A save that is
 * sent stays pending until the story calls `answer`, which has to come after the press on "Save".
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { NavigationService } from '@/app/core/NavigationService';
import { useClosePage } from '@/app/core/useClosePage';
import { afterQuestion } from '@/app/frame/navigation/waysOut';
import { useChange } from '../change/useChange';
import { coverPage, openPages } from '../pagesInStory';
import { StoryStack } from '../StoryStack';
import { DraftPage } from './DraftPage';
import { useDraft } from './useDraft';

/** Answers the change that is being saved. */
let answer = (_isAccepted: boolean) => {};
/**
 * Every call replaces `answer`, so only the latest save can be answered.
 */
const change = () =>
  new Promise<boolean>((resolve) => {
    answer = resolve;
  });

interface QuietModeProps {
  /** What the press on "Save" does: saves on the phone, sends the change, or asks something that is then cancelled. */
  onPress?: 'keep' | 'send' | 'ask';
  guardsWhileSaving?: boolean;
}

function QuietMode({ onPress = 'send', guardsWhileSaving }: QuietModeProps) {
  const draft = useDraft({ isOn: false, isAtNight: false });
  const { submit, ...saving } = useChange();
  const closePage = useClosePage();
  const presses = { keep: NavigationService.goBack, send: () => submit(change, closePage), ask() {} };
  const { isOn, isAtNight } = draft.values;
  return (
    <DraftPage
      {...saving}
      title="Quiet mode"
      draft={draft}
      guardsWhileSaving={guardsWhileSaving}
      onSave={presses[onPress]}
    >
      <ItemSemantic
        title="Nachtabsenkungsgeräuschminderung"
        interactionType="toggle"
        isSelected={isOn}
        onPress={() => draft.change({ isOn: !isOn })}
      />
      <ItemSemantic
        title="At night"
        interactionType="toggle"
        isSelected={isAtNight}
        onPress={() => draft.change({ isAtNight: !isAtNight })}
      />
    </DraftPage>
  );
}

const meta = {
  component: QuietMode,
  decorators: [
    (Story) => (
      <StoryStack>
        <Story />
      </StoryStack>
    ),
  ],
} satisfies Meta<typeof QuietMode>;
export default meta;

type Story = StoryObj<typeof meta>;

const QUESTION = 'Leave without saving?';
const FIRST = 'Nachtabsenkungsgeräuschminderung';
const flip = async (name = FIRST) => userEvent.click(await screen.findByRole('switch', { name }));
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));
const standsOn = (name: string) => waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe(name));
/** As a notice does it, which goes back to a page that's open below. */
const open = (name: string) =>
  NavigationService.getNavigation()?.dispatch(CommonActions.navigate(name, undefined, { pop: true }));
/**
 * Ends on the draft page with the question closed, so a story can go on from there.
 */
async function asksBeforeItIsLeft() {
  NavigationService.goBack();
  await screen.findByText(QUESTION);
  await press('No, stay');
  await waitFor(() => expect(screen.queryByText(QUESTION)).toBeNull());
}

export const AsksAndLeavesOnce: Story = {
  play: async () => {
    await flip();
    await press('Back');
    await press('No, stay');
    await waitFor(() => expect(screen.queryByText(QUESTION)).toBeNull());
    await expect(screen.getByRole('switch', { name: FIRST })).toBeChecked();

    // As the phone's button does it, pressed twice.
    NavigationService.goBack();
    // The second step back replaces the one held by the question, so there is still only one to
    // carry out.
    NavigationService.goBack();
    const confirm = await screen.findByRole('button', { name: 'Yes, leave' });
    await standsOn('Story');
    confirm.click();
    // The held step is cleared before it runs, so a second answer finds nothing. Two steps back
    // would end on 'First'.
    confirm.click();
    await standsOn('Before');
  },
};

export const ChangeTakenBack: Story = {
  play: async () => {
    await flip();
    // `changes` still holds `isOn: false`, but the merged values equal the saved ones again, so
    // nothing is asked.
    await flip();
    await press('Back');
    await standsOn('Before');
  },
};

/**
 * `DraftPage` counts the draft as saved while `onSave` runs, so going back within the press isn't
 * held up.
 */
export const KeptAtOnce: Story = {
  args: { onPress: 'keep' },
  play: async () => {
    await flip();
    await press('Save');
    await standsOn('Before');
  },
};

export const SavedAfterARefusal: Story = {
  play: async () => {
    await flip();
    await press('Save');
    answer(false);
    await screen.findByRole('alert');
    // A refused change is still unsaved, so the guard has to ask again.
    await asksBeforeItIsLeft();

    await press('Save');
    answer(true);
    await standsOn('Before');
  },
};

export const ChangedWhileSaving: Story = {
  play: async () => {
    await flip();
    await press('Save');
    // This makes a new `changes` object, which is no longer the one that was sent. The successful
    // answer therefore closes nothing: the page asks first, as the second switch would be lost.
    await flip('At night');
    answer(true);
    await screen.findByText(QUESTION);
    await press('No, stay');
    await asksBeforeItIsLeft();
  },
};

export const SavesNothing: Story = {
  args: { onPress: 'ask' },
  play: async () => {
    await flip();
    await press('Save');
    // The press left the page open, so `DraftPage` has put back what counted as saved before it,
    // and the draft is guarded as before.
    await asksBeforeItIsLeft();
  },
};

export const LeftWhileSaving: Story = {
  play: async () => {
    await flip();
    await press('Save');
    // No question comes while the sent changes are still the current ones, even though the save is
    // never answered here.
    await press('Back');
    await standsOn('Before');
  },
};

export const GuardedWhileSaving: Story = {
  args: { guardsWhileSaving: true },
  play: async () => {
    await flip();
    await press('Save');
    // The same way out as in `LeftWhileSaving`, but `guardsWhileSaving` makes the unanswered save
    // count as unsaved.
    await asksBeforeItIsLeft();
  },
};

export const SignedOut: Story = {
  play: async () => {
    await flip();
    // The guard lets a reset through before it looks at the draft.
    NavigationService.getNavigation()?.dispatch({ type: 'RESET', payload: { routes: [{ name: 'First' }] } });
    await standsOn('First');
  },
};

export const LeftByANotice: Story = {
  play: async () => {
    await flip();
    open('Before');
    await press('No, stay');
    await expect(screen.getByRole('switch', { name: FIRST })).toBeChecked();
    open('Before');
    await press('Yes, leave');
    await standsOn('Before');
  },
};

export const AskedAlready: Story = {
  play: async () => {
    await flip();
    // The navigation counts as agreed to, so the guard doesn't ask a second time.
    afterQuestion.take(() => open('Before'));
    await standsOn('Before');
  },
};

export const KeptBelowOtherPages: Story = {
  play: async () => {
    // A push adds a page even if one of that name is open below, whereas `open` goes back to it.
    const cover = (name: string) => NavigationService.getNavigation()?.dispatch(StackActions.push(name));
    await flip();
    cover('First');
    await standsOn('First');
    // The draft is covered, so it isn't closed. The guard removes the cover and opens a new
    // 'Before' above the draft, which is why one step back leads to 'Story'.
    afterQuestion.take(() => open('Before'));
    await standsOn('Before');
    NavigationService.goBack();
    await standsOn('Story');

    cover('Before');
    await standsOn('Before');
    // 'First' is the bottom page and isn't opened a second time: only the cover is closed, and the
    // way ends at the draft.
    open('First');
    await standsOn('Story');
    await expect(screen.queryByText(QUESTION)).toBeNull();
    await expect(screen.getByRole('switch', { name: FIRST })).toBeChecked();

    await press('Save');
    answer(true);
    await standsOn('Before');
  },
};

export const SavedBelowAnotherPage: Story = {
  play: async () => {
    await flip();
    await press('Save');
    await flip('At night');
    coverPage();
    await standsOn('First');
    answer(true);
    // A fixed wait, because nothing is supposed to happen: `waitFor` would succeed at once, before
    // a wrong closing could show.
    await new Promise((resolve) => setTimeout(resolve, 200));
    await expect(openPages()).toEqual(['First', 'Before', 'Story', 'First']);
    NavigationService.goBack();
    await standsOn('Story');
    await press('Save');
    coverPage();
    await standsOn('First');
    answer(true);
    // This save contains both switches, so the draft page closes, and the page above it stays
    // open.
    await waitFor(() => expect(openPages()).toEqual(['First', 'Before', 'First']));
  },
};
