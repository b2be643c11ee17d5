/*
 * Shows the selection components together and checks them by pressing them as a user would.
 * `Marks` covers boxes, chips and radio buttons, `Opening` the dropdown and the modal. Since those
 * components leave the chosen value to their parent, `Choices` and `Asking` play the parent and
 * hold it in state. Spies created with `fn()` record what is reported.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { ButtonTextPrimary } from '../text-buttons/ButtonTextPrimary';
import { TypedText } from '../visuals/TypedText';
import { ButtonRadioList } from './ButtonRadioList';
import { CheckboxButton } from './CheckboxButton';
import { DropdownSelect } from './DropdownSelect';
import { RadioButton } from './RadioButton';
import { RadioOptionsModal } from './RadioOptionsModal';
import { SectionItemChip } from './SectionItemChip';

/**
 * `action` is one spy that `Marks` hands to its `CheckboxButton`s and chips alike, so a single
 * check covers them all.
 */
const meta = {
  component: CheckboxButton,
  args: { title: "Don't show this message again", selected: true, disabled: false, action: fn() },
} satisfies Meta<typeof CheckboxButton>;
export default meta;

type Story = StoryObj<typeof meta>;

/**
 * `as const` keeps the literal types, which a plain object would widen to `string` before it's
 * spread on `Box`.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;
/**
 * The ids are numbers, so the state that holds the selected one has to be a number as well.
 */
const frequencies = [
  { id: 1, text: 'Every day' },
  { id: 2, text: 'Jeden zweiten Donnerstag im Monat' },
  { id: 3, text: 'Once' },
];

/**
 * Feeds each choice back as a prop. Without this state a press would be reported, but no radio
 * button would become checked.
 */
function Choices() {
  // Allows `undefined` because `onPress` of `RadioButton` has an optional id, which lets
  // `setPeriod` be passed directly.
  const [period, setPeriod] = useState<string | undefined>('WEEK');
  const [frequency, setFrequency] = useState(1);
  return (
    <>
      <Box {...row}>
        {['WEEK', 'MONTH'].map((id) => (
          <RadioButton
            key={id}
            id={id}
            value={id}
            selected={id === period}
            onPress={setPeriod}
            radioColor={colors.veniceBlu}
          />
        ))}
      </Box>
      <ButtonRadioList
        data={frequencies}
        selectedId={frequency}
        onSelect={({ id }) => setFrequency(id)}
        accessibilityLabel="Frequency"
      />
    </>
  );
}

export const Marks: Story = {
  render: (args) => (
    <Box gap={12}>
      <CheckboxButton {...args} />
      <CheckboxButton {...args} title="Remind me the day before" selected={false} />
      <CheckboxButton {...args} title="Not now" disabled />
      <Checkbox label="The newer one" isSelected onPress={fn()} />
      <Choices />
      <Box flexDirection="row" flexWrap="wrap">
        <SectionItemChip label="Low" onPress={args.action} />
        <SectionItemChip label="Medium" icon="checkmark" isSelected onPress={args.action} />
        <SectionItemChip label="High" isSelected isDisabled onPress={args.action} />
      </Box>
    </Box>
  ),
  // Begins with the disabled box and chip, which must stay silent, and goes on to the radio
  // buttons, which must react.
  play: async ({ args, canvas }) => {
    // `pointerEventsCheck: 0` makes user-event click even where the styles turn pointer events
    // off. Otherwise it would throw before the handler is put to the test.
    for (const name of ['Not now', 'High']) {
      await userEvent.click(canvas.getByRole('checkbox', { name }), { pointerEventsCheck: 0 });
    }
    // Holds only as long as nothing before it clicks an enabled box or chip, since they share the
    // spy.
    await expect(args.action).not.toHaveBeenCalled();
    // Both names start out unchecked: the initial choices are 'WEEK' and the entry with id 1,
    // 'Every day'.
    for (const name of ['MONTH', 'Once']) {
      await userEvent.click(canvas.getByRole('radio', { name }));
      await expect(canvas.getByRole('radio', { name })).toBeChecked();
    }
  },
};

/**
 * Stands outside the component so that `Asking` and the `play` function reach the same spy.
 */
const onConfirm = fn();
const sorts = ['Name', 'Expiry date', 'Menge in absteigender Reihenfolge'];

/**
 * Holds the sort order for the dropdown and the visibility for the modal. `selectedId` stays
 * 'mild', so a confirmed strength goes only to the spy.
 */
function Asking() {
  const [isOpen, setIsOpen] = useState(false);
  const [sort, setSort] = useState<string | undefined>('Name');
  return (
    <Box gap={12}>
      <DropdownSelect
        options={sorts}
        selected={sort}
        onSelect={setSort}
        renderHeader={(chosen) => <TypedText style={{ padding: 12, paddingRight: 48 }}>{`By ${chosen}`}</TypedText>}
        renderItem={(option) => <TypedText style={{ padding: 12 }}>{option}</TypedText>}
      />
      <ButtonTextPrimary onPress={() => setIsOpen(true)}>Strength</ButtonTextPrimary>
      <RadioOptionsModal
        isVisible={isOpen}
        title="Strength"
        description="How strong shall your coffee be?"
        options={[
          { id: 'mild', label: 'Mild' },
          { id: 'strong', label: 'Strong' },
        ]}
        selectedId="mild"
        onConfirm={(id) => {
          // Hiding the sheet is the parent's part, as the modal only reports the id.
          setIsOpen(false);
          onConfirm(id);
        }}
        onClose={() => setIsOpen(false)}
      />
    </Box>
  );
}

/**
 * Goes through the dropdown first and then the modal, each from opening to the reported choice.
 */
export const Opening: Story = {
  render: () => <Asking />,
  play: async ({ canvas }) => {
    // The spy outlives a single run, so calls from an earlier one have to be dropped first.
    onConfirm.mockClear();
    await userEvent.click(canvas.getByRole('button', { name: 'By Name' }));
    await userEvent.click(canvas.getByRole('radio', { name: 'Expiry date' }));
    // Checks both effects of a choice at once: the header has the new text, and the list is closed
    // again.
    await expect(canvas.getByRole('button', { name: 'By Expiry date' })).toHaveAttribute('aria-expanded', 'false');

    await userEvent.click(canvas.getByRole('button', { name: 'Strength' }));
    // Searched for on `screen`, the whole document, so that it's found even outside the story's
    // canvas. `findByRole` waits until the sheet has come up.
    await userEvent.click(await screen.findByRole('radio', { name: 'Strong' }));
    // The tap must remain a draft. Only the Confirm button may report it.
    await expect(onConfirm).not.toHaveBeenCalled();
    await userEvent.click(screen.getByRole('button', { name: 'Confirm' }));
    // 'strong' and not the preset 'mild' shows that the draft goes before `selectedId`.
    await waitFor(() => expect(onConfirm).toHaveBeenCalledWith('strong'));
  },
};
