/*
 * Plays the question flow inside a stack of pages and checks moving between questions, leaving and
 * saving. Most stories share the two questions in `questions`. Small wrapper components hold the
 * state that a parent would: a default that disappears, a start that can be cancelled and a change
 * that stays pending. Where a story leaves the flow, it ends on the page named "Before".
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState, type ComponentProps } from 'react';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Box } from '@/_shared/design-system/components/Box';
import { NavigationService } from '@/app/core/NavigationService';
import { useClosePage } from '@/app/core/useClosePage';
import { useChange } from '../change/useChange';
import { SeveralChoices } from '../choices/SeveralChoices';
import { coverPage } from '../pagesInStory';
import { StoryStack } from '../StoryStack';
import type { Question } from './model/Question';
import { QuestionFlow } from './QuestionFlow';

/**
 * The keys are the ids of the questions. An empty `atHand` counts as unanswered, which is allowed
 * because its question is optional.
 */
interface Answers {
  stain: string;
  atHand: string[];
}

/**
 * The first question needs an answer before "Next" works, while the second can be finished without
 * one. The long label shows how a tile copes with it.
 */
const questions: Question<Answers>[] = [
  {
    id: 'stain',
    title: 'What made the stain?',
    description: 'Choose what comes closest.',
    layout: 'tiles',
    choices: [
      {
        value: 'wine',
        label: 'Red wine',
        picture: <Box width={48} height={32} borderRadius={8} backgroundColor="#7B1E3A" />,
      },
      { value: 'grass', label: 'Grass', icon: 'icon.cross.eco' },
      { value: 'cream', label: 'Sonnenschutzmittelrückstände', icon: 'icon.cross.sun' },
      { value: 'mud', label: 'Mud', icon: 'icon.cross.rain', description: 'Also clay and sand' },
    ],
  },
  {
    id: 'atHand',
    title: 'What do you have at hand?',
    isOptional: true,
    // The flow passes the current answer and a setter that stores the new one under this
    // question's id.
    render: (values, onChange) => (
      <SeveralChoices
        values={values}
        onChange={onChange}
        choices={['Gall soap', 'Salt'].map((label) => ({ value: label, label }))}
      />
    ),
  },
];

/**
 * The flow uses the navigation's focus and back actions, so it needs the stack around it.
 * `onFinish` goes back, and the flow marks itself as over before calling it, so no question holds
 * it up.
 */
const meta = {
  component: QuestionFlow<Answers>,
  decorators: [
    (Story) => (
      <StoryStack>
        <Story />
      </StoryStack>
    ),
  ],
  args: { title: 'Stain guide', questions, finishLabel: 'Show advice', onFinish: fn(() => NavigationService.goBack()) },
} satisfies Meta<typeof QuestionFlow<Answers>>;
export default meta;

type Story = StoryObj<typeof meta>;

/**
 * `findByRole` waits for the element, which matters after a step: the next question's controls
 * aren't there at once.
 */
const press = async (role: string, name: string) => userEvent.click(await screen.findByRole(role, { name }));

/**
 * "Next" is enabled from the start. An initial answer doesn't count as given by the person, so
 * leaving wouldn't ask.
 */
export const First: Story = { args: { initialAnswers: { stain: 'grass' } } };

/**
 * A question with a status shows that status in place of its controls, and the page has no "Next".
 */
export const Failed: Story = {
  args: { questions: [{ id: 'stain', title: 'What made the stain?', status: 'failed' }], onRetry: fn() },
};

export const BackAndAnotherAnswer: Story = {
  play: async ({ args }) => {
    // Nothing is chosen yet, so this press must not lead on: the next line still needs the first
    // question.
    await press('button', 'Next');
    await press('radio', 'Red wine');
    await press('button', 'Next');
    await press('checkbox', 'Salt');

    // The phone's button and the arrow do the same.
    NavigationService.goBack();
    // Going back changes only the place in the flow, and the answers stay.
    await expect(await screen.findByRole('radio', { name: 'Red wine' })).toBeChecked();
    await press('button', 'Next');
    await press('button', 'Back');
    await press('radio', 'Grass');
    await press('button', 'Next');
    // A new answer to the first question leaves the later one in place.
    await expect(await screen.findByRole('checkbox', { name: 'Salt' })).toBeChecked();
    await press('button', 'Show advice');
    await expect(args.onFinish).toHaveBeenCalledWith({ stain: 'grass', atHand: ['Salt'] });
    await waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe('Before'));
  },
};

/**
 * With `savesAnswers` and an answer given, "Close" asks first. The story declines once and must
 * still be on the second question, then confirms and must leave.
 */
export const AsksBeforeAnswersAreLost: Story = {
  args: { savesAnswers: true },
  play: async () => {
    await press('radio', 'Grass');
    await press('button', 'Next');
    await press('button', 'Close');
    await press('button', 'No, stay');
    await screen.findByText('What do you have at hand?');
    await press('button', 'Close');
    await userEvent.click(await screen.findByTestId('answer-yes'));
    await waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe('Before'));
  },
};

/**
 * These questions have no controls, so `initial` is the only thing that can answer the first one.
 */
const withDefault = (initial?: string): Question<Answers>[] => [
  { id: 'stain', title: 'What made the stain?', initial },
  { id: 'atHand', title: 'What do you have at hand?', isOptional: true },
];

/**
 * Takes the default away while the flow is running, as a parent may when its data changes.
 */
function ChangingFlow(props: ComponentProps<typeof QuestionFlow<Answers>>) {
  const [initial, setInitial] = useState<string | undefined>('mud');
  return (
    <>
      <QuestionFlow {...props} questions={withDefault(initial)} />
      <ActionButton label="Without a default" onPress={() => setInitial(undefined)} />
    </>
  );
}

/**
 * "Next" leads to the second question on the strength of the default "mud". Once that's gone, the
 * first question is the earliest one without an answer, so the flow returns to it.
 */
export const AsksAgainWithoutItsDefault: Story = {
  render: (args) => <ChangingFlow {...args} />,
  play: async () => {
    await press('button', 'Next');
    await screen.findByText('What do you have at hand?');
    await press('button', 'Without a default');
    await screen.findByText('What made the stain?');
  },
};

/**
 * `onFinish` only starts the asking and leaves the page open, and "Cancel" ends it without an
 * outcome.
 */
function StartingFlow(props: ComponentProps<typeof QuestionFlow<Answers>>) {
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <QuestionFlow {...props} isSaving={isAsking} onFinish={() => setIsAsking(true)} />
      {isAsking && <ActionButton label="Cancel" onPress={() => setIsAsking(false)} />}
    </>
  );
}

/**
 * Finishing marks the flow as over, and in that state going back would leave the page. After the
 * cancellation, going back must lead to the first question again.
 */
export const GoesOnAfterACancelledStart: Story = {
  render: (args) => <StartingFlow {...args} />,
  play: async () => {
    await press('radio', 'Grass');
    await press('button', 'Next');
    await press('button', 'Show advice');
    await press('button', 'Cancel');
    // Waits until the cancellation has been drawn, because the flow drops its "over" mark in an
    // effect after that render.
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull());
    NavigationService.goBack();
    await expect(await screen.findByRole('radio', { name: 'Grass' })).toBeChecked();
  },
};

/**
 * Settles the pending change. `change` puts the promise's `resolve` here, so a story decides when
 * the saving ends, and calling it earlier has no effect.
 */
let answer = (_isAccepted: boolean) => {};
const change = () =>
  new Promise<boolean>((resolve) => {
    answer = resolve;
  });

/**
 * What `useChange` returns besides `submit` goes to the flow as its saving state. `closePage` is
 * handed over with the change instead of being called here.
 */
function SavingFlow(props: ComponentProps<typeof QuestionFlow<Answers>>) {
  const { submit, ...saving } = useChange();
  const closePage = useClosePage();
  return <QuestionFlow {...props} {...saving} onFinish={() => submit(change, closePage)} />;
}

/**
 * While saving, another page covers the flow and is closed again. Regaining the focus must not
 * clear the "over" mark in the meantime, or the guard would step in when the saved flow closes
 * itself.
 */
export const SavedAfterAnotherPage: Story = {
  args: { savesAnswers: true },
  render: (args) => <SavingFlow {...args} />,
  play: async () => {
    await press('radio', 'Grass');
    await press('button', 'Next');
    await press('button', 'Show advice');
    coverPage();
    // The other page must really be on top before going back, or `goBack` would act on the flow
    // itself.
    await waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe('First'));
    NavigationService.goBack();
    await screen.findByText('What do you have at hand?');
    // Only now does the saving succeed, with the flow in sight again, and the page must close
    // without a question.
    answer(true);
    await waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe('Before'));
  },
};
