/*
 * Shows the input components in their states and tests them in a browser through the `play`
 * functions. Each story renders its fields, then acts like a user and checks what assistive
 * technology gets: names, descriptions, focus and status elements. The mocks `onComplete` and
 * `onSelect` live at module level, because `render` and `play` both need them, and are cleared at
 * the start of `play` so that calls of an earlier run don't count.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { Box } from '../Box';
import { Checkbox } from './Checkbox';
import { Chips } from './Chips';
import { CodeInputField } from './CodeInputField';
import { Dropdown } from './Dropdown';
import { PasswordField } from './PasswordField';
import { SearchBar } from './SearchBar';
import { TextField } from './TextField';

/**
 * Only `Text` passes these args on; the other stories render their own props.
 */
const meta = {
  component: TextField,
  args: { label: 'E-mail address', defaultText: 'anna@kuv.example', autoComplete: 'email', onChange: fn() },
} satisfies Meta<typeof TextField>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Text: Story = {
  render: (args) => (
    <Box gap={16}>
      <TextField {...args} />
      <TextField label="Name of the appliance" placeholder="Washing machine" helperText="You can change it later." />
      <TextField label="Postal code" defaultText="10" keyboardType="number-pad" errorMessage="Enter all five digits." />
      <TextField label="Serial number" defaultText="31 0042 7719" isDisabled />
      <TextField label="Bezeichnung der Waschmaschinenaufstellungsräumlichkeit" defaultText="Keller" />
    </Box>
  ),
  play: async ({ args, canvas, canvasElement }) => {
    const email = canvas.getByRole('textbox', { name: 'E-mail address' });
    // Taken out as a string before the field has focus: the object from `getComputedStyle` is live
    // and would show the later value.
    const { paddingRight } = getComputedStyle(email);
    await userEvent.type(email, '!');
    // Android only asks the password manager if the focused field is laid out anew.
    await expect(getComputedStyle(email).paddingRight).not.toBe(paddingRight);
    // Typing clicks the field first and adds to the end of its text, hence the default address
    // followed by "!".
    await expect(args.onChange).toHaveBeenLastCalledWith('anna@kuv.example!');
    const postalCode: HTMLInputElement = canvas.getByLabelText('Postal code');
    await expect(postalCode).toHaveAccessibleDescription('Enter all five digits.');
    postalCode.focus();
    // The text is "10", so a selection of two characters means that focus selected all of it,
    // ready to be replaced. The check waits because the selection may follow the focus later.
    await waitFor(() => expect(postalCode.selectionEnd! - postalCode.selectionStart!).toBe(2));
    // Also where there is no message yet.
    await expect(canvasElement.querySelectorAll('[role=status]')).toHaveLength(5);
  },
};

export const Password: Story = {
  render: () => (
    <Box gap={16}>
      <PasswordField label="Password" defaultText="violet-harbour" />
      <PasswordField label="Password" defaultText="violet" errorMessage="Use at least eight characters." />
    </Box>
  ),
  play: async ({ canvas }) => {
    // The first of the two fields, the one without an error.
    const field = canvas.getAllByLabelText('Password')[0];
    await expect(field).toHaveAttribute('type', 'password');
    await userEvent.click(canvas.getAllByRole('button', { name: 'Show password' })[0]!);
    await expect(field).not.toHaveAttribute('type', 'password');
    // Showing the password must not lose what was typed.
    await expect(field).toHaveValue('violet-harbour');
  },
};

/**
 * Refuses each complete code: six characters bring the error, fewer remove it. That lets the test
 * go through the replacing of a refused code.
 */
function Code({ onComplete }: { onComplete: (code: string) => void }) {
  const [code, setCode] = useState('');
  const errorMessage = code.length === 6 ? 'Wrong code' : undefined;
  return (
    <CodeInputField label="Code from the e-mail" {...{ errorMessage, onComplete }} value={code} onChange={setCode} />
  );
}

const onComplete = fn();

export const OneTimeCode: Story = {
  render: () => (
    <Box gap={24}>
      <Code onComplete={onComplete} />
      <CodeInputField label="Wrong code" value="120934" onChange={fn()} errorMessage="This code has expired." />
      <CodeInputField label="Small" value="12" length={8} size="small" onChange={fn()} />
    </Box>
  ),
  play: async ({ canvas, canvasElement }) => {
    await expect(canvas.getByLabelText('Wrong code')).toHaveAccessibleDescription('This code has expired.');
    // One status for each of the three fields, though only one has an error at this point.
    await expect(canvasElement.querySelectorAll('[role=status]')).toHaveLength(3);
    onComplete.mockClear();
    const field = canvas.getByLabelText('Code from the e-mail');
    const { paddingRight } = getComputedStyle(field);
    await userEvent.click(field);
    await expect(getComputedStyle(field).paddingRight).not.toBe(paddingRight);
    await userEvent.paste('481 516');
    // The field drops the space, so "481 516" arrives as the six characters "481516".
    await expect(onComplete).toHaveBeenCalledWith('481516');
    // The refused code is still in the field, with the cursor behind it.
    await userEvent.paste('903 217');
    // The input now holds "481516903 217". Without the space it starts with the refused code, so
    // the first six characters are cut off and "903217" remains.
    await expect(onComplete).toHaveBeenLastCalledWith('903217');
    // "903217" was refused too, so "9032175" is cut to "5". One character isn't a complete code,
    // and the error goes away.
    await userEvent.keyboard('5');
    await expect(field).toHaveValue('5');
  },
};

const options = [
  { id: '1', label: 'The appliance did not answer' },
  { id: '2', label: 'The code was not read' },
  { id: '3', label: 'Something else', disabled: true },
];

const onSelect = fn();

export const Selection: Story = {
  render: () => (
    <Box gap={16}>
      <Dropdown label="What went wrong?" placeholder="Choose" options={options} onSelect={onSelect} />
      <Dropdown
        label="With an error"
        options={options}
        defaultSelectedId="1"
        onSelect={fn()}
        errorMessage="Not possible."
      />
      <Dropdown label="Disabled" options={options} defaultSelectedId="1" onSelect={fn()} isDisabled />
      <SearchBar value="" onChange={fn()} placeholder="Search programs" />
      <Checkbox label="Ich habe die Datenschutzgrundverordnungshinweise gelesen" isSelected onPress={fn()} />
      <Checkbox label="Some of them" isIndeterminate onPress={fn()} />
      <Checkbox label="Accept the terms" onPress={fn()} errorMessage="Please tick this box first." />
      <Checkbox label="Disabled" isSelected isDisabled onPress={fn()} />
      <Box flexDirection="row" flexWrap="wrap" gap={8}>
        <Chips label="All" isSelected onPress={fn()} />
        <Chips label="Cotton" onPress={fn()} />
        <Chips label="Eco" iconMonochromeName="icon.cross.eco" isSelected onPress={fn()} />
        <Chips label="Fast" iconMonochromeName="icon.cross.rapid" onPress={fn()} />
        <Chips label="Disabled" isDisabled onPress={fn()} />
      </Box>
    </Box>
  ),
  play: async ({ canvas }) => {
    onSelect.mockClear();
    await expect(canvas.getByRole('button', { name: /With an error/ })).toHaveAccessibleDescription('Not possible.');
    const terms = canvas.getByRole('checkbox', { name: 'Accept the terms' });
    await expect(terms).toHaveAccessibleDescription('Please tick this box first.');
    const field = canvas.getByRole('button', { name: /What went wrong/ });
    await userEvent.click(field);
    // Searched in the whole document, as the sheet needn't lie within the story's element, and
    // awaited, as it opens after the click.
    await userEvent.click(await screen.findByRole('menuitem', { name: 'The code was not read' }));
    await expect(onSelect).toHaveBeenCalledWith(options[1]);
    // The dropdown has no `selectedId`, so it shows the choice from its own state.
    await expect(field).toHaveTextContent('The code was not read');
  },
};

/**
 * Holds the open state outside the `SearchBar`. Undefined means never opened, so the bar doesn't
 * take the focus on its first render; after that, `autoFocus` stays on and moves the focus along
 * on opening and closing. `onOpen` is only passed while it's closed.
 */
function OpenedElsewhere() {
  const [isOpen, setIsOpen] = useState<boolean>();
  const [text, setText] = useState('');
  return (
    <SearchBar
      value={text}
      onChange={setText}
      placeholder="Add food"
      autoFocus={isOpen !== undefined}
      findsNothing={text.length > 5}
      onOpen={isOpen ? undefined : () => setIsOpen(true)}
      onEscape={() => setIsOpen(false)}
    />
  );
}

export const Search: Story = {
  render: () => <OpenedElsewhere />,
  play: async ({ canvas }) => {
    await userEvent.tab();
    // Focus alone doesn't open the search; until Enter is pressed there is a button instead of a
    // text box.
    await expect(canvas.queryByRole('textbox')).toBeNull();
    await userEvent.keyboard('{Enter}');
    await expect(canvas.getByRole('textbox', { name: 'Add food' })).toHaveFocus();
    // Browsers don't read out a status that appears together with its text.
    const status = canvas.getByRole('status');
    await userEvent.keyboard('black{Enter}');
    // "black" has five characters and `findsNothing` needs more than five, so the status is there
    // but empty.
    await expect(status).toBeEmptyDOMElement();
    await userEvent.keyboard(' tea');
    // "black tea" has nine characters, which turns `findsNothing` on.
    await expect(status).toHaveTextContent('Nothing found');
    await expect(canvas.getByRole('textbox')).toHaveValue('black tea');
    await userEvent.keyboard('{Escape}');
    // Escape closes the search, and the focus must return to the button instead of getting lost
    // with the removed text box.
    await expect(canvas.getByRole('button', { name: 'Add food' })).toHaveFocus();
  },
};
