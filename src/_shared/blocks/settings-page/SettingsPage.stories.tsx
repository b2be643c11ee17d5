/*
 * Plays the settings page in a real navigation stack against a simulated appliance answer. A small
 * wrapper dispatches the command as a real page would and answers it shortly afterwards, with
 * success or a refusal. The stories then press through the page and check what was sent, which
 * page is on top and whether the draft survived.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { coverPage, openPages } from '../pagesInStory';
import { StoryStack } from '../StoryStack';
import type { SettingSection } from './model/DraftRow';
import { SettingsPage } from './SettingsPage';

type Name = 'ecoMode' | 'start' | 'end' | 'day' | 'temperature' | 'level';

/**
 * Start and end are hidden until the eco mode is switched on, which the first story relies on.
 */
const isOn = ({ ecoMode }: Record<Name, string>) => ecoMode === '1';
/**
 * Covers a switch, times that depend on it, a day with its own codes, a number and a choice.
 * Choosing a start clears the end.
 */
const sections: readonly SettingSection<Name>[] = [
  {
    rows: [
      { name: 'ecoMode', title: 'Eco mode', kind: 'switch' },
      { name: 'start', title: 'Start', kind: 'time', isShown: isOn, also: () => ({ end: '' }) },
      { name: 'end', title: 'End', kind: 'time', isShown: isOn },
    ],
  },
  {
    title: 'Geräuschreduzierungsnachtbetrieb',
    rows: [
      { name: 'day', title: 'Day', kind: 'day', codes: ['2', '3', '4', '5', '6', '7', '1'] },
      { name: 'temperature', title: 'Temperature', kind: 'number', range: { min: 35, max: 60 }, unit: '°C' },
      {
        name: 'level',
        title: 'Level',
        kind: 'choice',
        choices: [
          { value: 'l', label: 'Low' },
          { value: 'h', label: 'High' },
        ],
      },
    ],
  },
];
/**
 * The day "1" is the last of the codes above, so it stands for Sunday. The empty level is unset,
 * so no question is asked until one is chosen.
 */
const saved = { ecoMode: '0', start: '22:00', end: '06:00', day: '1', temperature: '48', level: '' };

const { sendApplianceCommand, commandAnswered, storeCommandFailure } = appliancesSlice.actions;

interface Props {
  onSend: (values: Record<Name, string>) => void;
  isRefused?: boolean;
}

function EcoPage({ onSend, isRefused = false }: Props) {
  const dispatch = useAppDispatch();
  function send(values: Record<Name, string>) {
    onSend(values);
    // The same object goes into the command and into a failure, because a failure is matched to
    // its command by identity.
    const sendCommandPayload = { commandName: 'setParameters' } as CommandPayload;
    dispatch(sendApplianceCommand({ commandName: 'setParameters', sendCommandPayload, applianceMacAddress: '' }));
    const answer = isRefused
      ? storeCommandFailure({ macAddress: '', command: sendCommandPayload, problem: 'COMMAND_REFUSED' })
      : commandAnswered('');
    // The delay keeps the command under way for a moment, as the page has to wait for an answer
    // that comes after sending.
    setTimeout(() => dispatch(answer), 100);
  }
  return (
    <SettingsPage
      title="Eco mode"
      sections={sections}
      saved={saved}
      problemOf={({ ecoMode, end }) => (ecoMode === '1' && !end ? 'Choose when it ends.' : undefined)}
      questionOf={({ level }) => (level ? { title: 'Sure?', description: 'It gets loud.' } : undefined)}
      send={send}
    />
  );
}

const meta = {
  component: EcoPage,
  args: { onSend: fn() },
  parameters: { slices: [appliancesSlice] },
  decorators: [
    (Story) => (
      <StoryStack>
        <Story />
      </StoryStack>
    ),
  ],
} satisfies Meta<typeof EcoPage>;
export default meta;

type Story = StoryObj<typeof meta>;

const press = async (role: string, name: string | RegExp) => userEvent.click(await screen.findByRole(role, { name }));
/**
 * Waits until the button is gone, so that the next step doesn't press something in a drawer that
 * is still closing.
 */
async function confirm() {
  await press('button', 'Confirm');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull());
}
const standsOn = (name: string) => waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe(name));

export const AsksSendsOnceAndLeaves: Story = {
  play: async ({ args }) => {
    // Nothing has changed yet, so this press must not send anything. The check for that follows
    // further down.
    await press('button', 'Save');
    await press('switch', 'Eco mode');
    // Confirming the start empties the end, so the next press on Save meets the page's problem and
    // sends nothing either.
    await press('button', /^Start/);
    await confirm();
    await press('button', 'Save');
    await press('button', /^End/);
    await confirm();
    // A chosen level makes `questionOf` return a question, so from here on Save asks first.
    await press('button', /^Level/);
    await press('radio', 'High');
    await confirm();

    // Cancelling the question keeps the draft, so going back still has changes to warn about. Up
    // to here nothing may have been sent.
    await press('button', 'Save');
    await press('button', 'Cancel');
    NavigationService.goBack();
    await screen.findByText('Leave without saving?');
    await press('button', 'No, stay');
    await expect(args.onSend).not.toHaveBeenCalled();

    await press('button', 'Save');
    // A double click must still send the command only once.
    await userEvent.dblClick(await screen.findByTestId('answer-yes'));
    await standsOn('Before');
    await expect(args.onSend).toHaveBeenCalledOnce();
    // The unchanged day is expected too: `send` gets the whole set of values, not just the changed
    // ones.
    await expect(args.onSend).toHaveBeenCalledWith(expect.objectContaining({ ecoMode: '1', day: '1', level: 'h' }));
  },
};

/**
 * After a refusal the page stays open with its draft, so the switch is still on and leaving still
 * asks.
 */
export const Refused: Story = {
  args: { isRefused: true },
  play: async () => {
    await press('switch', 'Eco mode');
    await press('button', 'Save');
    await screen.findByRole('alert');
    await standsOn('Story');
    await expect(screen.getByRole('switch', { name: 'Eco mode' })).toBeChecked();
    NavigationService.goBack();
    await screen.findByText('Leave without saving?');
  },
};

export const ClosesBelowAPageOpenedMeanwhile: Story = {
  // Before the answer comes.
  args: { onSend: fn(coverPage) },
  play: async () => {
    await press('switch', 'Eco mode');
    await press('button', 'Save');
    // The settings page has gone from beneath the page that was opened while the answer was
    // pending, and that page stays on top.
    await waitFor(() => expect(openPages()).toEqual(['First', 'Before', 'First']));
  },
};
