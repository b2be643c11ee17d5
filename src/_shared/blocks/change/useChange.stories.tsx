/*
 * Plays the life of a change in useChange against a service that answers only when a story says
 * so. A press submits an action, the epic puts it into `sent`, and `answer` takes it out and
 * settles it. The button's label shows the hook's state, so the stories find the button by the
 * label they expect next. `sent` and `onSaved` are shared by the stories and emptied before each.
 */
import { createAction, type Action } from '@reduxjs/toolkit';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { Button } from '@/_shared/design-system/components/button/Button';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { answerChange } from '@/app/frame/sendChange';
import { restsUnderOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { useChange } from './useChange';

const change = createAction<string>('story/CHANGE');
/** What the service has got, until it's answered. */
let sent: Action[] = [];
/**
 * Settles the oldest unanswered action, so one must have been sent before.
 */
const answer = (isAccepted: boolean) => answerChange(sent.shift()!, isAccepted);
const onSaved = fn();

function Form() {
  const { submit, isSaving, hasFailed } = useChange({ textIfLeft: 'Not saved after all' });
  const state = isSaving ? 'Saving' : hasFailed ? 'Failed' : 'Save';
  // Passed as onAnswered, which runs after the hook has stopped waiting. Submitted any earlier,
  // the second change would be turned down.
  const follow = () => submit(change('second'), () => onSaved('second'));
  return (
    <>
      <Button.Action label={state} onPress={() => submit(change('only'), () => onSaved('only'))} testID="save" />
      <Button.Action label="Save nothing" onPress={() => submit(() => Promise.reject(new Error('broken off')))} />
      <Button.Action label="Save two" onPress={() => submit(change('first'), () => onSaved('first'), follow)} />
    </>
  );
}

/**
 * Lets a story cover the form with another appliance, while Page can still remove it altogether.
 */
const RestingForm = restsUnderOther(Form);

function Page() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      {isOpen && <RestingForm />}
      <Button.Action label="Leave" onPress={() => setIsOpen(false)} />
    </>
  );
}

const meta = {
  component: Page,
  parameters: {
    slices: [appliancesSlice],
    epics: [defineEpic('change', change, 'sideBySide', (action) => void sent.push(action))],
  },
  decorators: [asPage],
  beforeEach() {
    sent = [];
    onSaved.mockClear();
  },
} satisfies Meta<typeof Page>;
export default meta;
type Story = StoryObj<typeof meta>;

const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

export const SendsOnceAndTellsTheAnswer: Story = {
  async play() {
    // The second click comes while the first change is waiting, so submit sends nothing for it.
    await userEvent.dblClick(await screen.findByTestId('save'));
    await expect(sent).toHaveLength(1);
    answer(false);
    // The same button under its new label: pressing it sends the change again.
    await press('Failed');
    answer(true);
    await waitFor(() => expect(onSaved.mock.calls).toEqual([['only']]));
    await screen.findByRole('button', { name: 'Save' });
  },
};

export const FailsIfItBreaksOff: Story = {
  async play() {
    await press('Save nothing');
    await press('Failed');
    // The rejected request never reached the epic. The one action here comes from pressing
    // "Failed", which shows that the hook accepts a new change after a break-off.
    await expect(sent).toHaveLength(1);
  },
};

export const FollowsOnlyTheLastOfSeveral: Story = {
  async play() {
    await press('Save two');
    answer(true);
    // The first action has left the queue, so this one is the second.
    await waitFor(() => expect(sent).toHaveLength(1));
    await screen.findByRole('button', { name: 'Saving' });
    answer(true);
    // The second submit replaces the callback of the first before the hook's effect can call it,
    // so 'first' is missing.
    await waitFor(() => expect(onSaved.mock.calls).toEqual([['second']]));
  },
};

export const TellsAFailureAfterThePageWasLeft: Story = {
  async play() {
    await press('Save');
    await press('Leave');
    answer(false);
    await screen.findByText('Not saved after all');
    await expect(onSaved).not.toHaveBeenCalled();
  },
};

/** Whoever goes home from there never sees the page again. */
export const TellsAFailureBelowAnotherAppliance: Story = {
  async play() {
    await press('Save');
    const { dispatch } = getStore();
    dispatch(appliancesSlice.actions.setActiveApplianceId('other'));
    // The hook counts as open until its layout effect is cleaned up. An answer before that would
    // bring no toast.
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Saving' })).toBeNull());
    answer(false);
    await screen.findByText('Not saved after all');
    dispatch(appliancesSlice.actions.setActiveApplianceId(null));
    // The state outlives being covered, so the failure shows on the page as well.
    await screen.findByRole('button', { name: 'Failed' });
  },
};
