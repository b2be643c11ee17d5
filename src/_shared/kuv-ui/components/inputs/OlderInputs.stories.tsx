/*
 * Shows the older inputs in two stories and tests them by typing and clicking. One story covers
 * the labelled field with its errors, counter and focus handling, the other the search line and
 * the quantity selector. Small stateful wrappers hold the text and the count, since those two
 * components leave that to their owner. The tests find elements by accessible name, so changing a
 * label or placeholder here means changing the queries too.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { IconChar } from '../visuals/IconChar';
import { Input } from './Input';
import { QuantitySelector } from './QuantitySelector';
import { TextInputWithLabel } from './TextInputWithLabel';

/**
 * The mocks live as long as the module, so their calls add up across runs until they are cleared.
 */
const [onChangeText, onBlurFn, onFocus] = [fn(), fn(), fn()];

const meta = {
  component: TextInputWithLabel,
  args: {
    label: 'Name',
    defaultValue: 'Shirts',
    maxLength: 18,
    showInputCounter: true,
    isMandatory: true,
    hasError: false,
    disabled: false,
    onChangeText,
    onBlurFn,
  },
} satisfies Meta<typeof TextInputWithLabel>;
export default meta;

type Story = StoryObj<typeof meta>;

export const WithLabel: Story = {
  // The first field alone takes the story's args. The others are fixed, one for each state.
  render: (args) => (
    <Box gap={8}>
      <TextInputWithLabel {...args} />
      <TextInputWithLabel label="Room" withAnimatedLabel placeholder="Kitchen" />
      <TextInputWithLabel
        label="Quantity"
        withAnimatedLabel
        defaultValue="3"
        renderRightAccessory={() => <IconChar iconName="pencil" />}
      />
      <TextInputWithLabel label="Pet" defaultValue="Minka" showErrorDuplicate />
      <TextInputWithLabel label="Receipt" defaultValue="<A>" showErrorSpecialCharacters={['<', '>', '<']} />
      <TextInputWithLabel label="No characters found" defaultValue="A" showErrorSpecialCharacters={[]} />
      <TextInputWithLabel label="Disabled" defaultValue="Not now" disabled />
      <TextInputWithLabel label="Vaccine" value="Tollwut" blurOnFocus onFocus={onFocus} />
    </Box>
  ),
  play: async ({ canvas }) => {
    // Without clearing, the checks for exactly one call would fail when the story is played again.
    for (const mock of [onChangeText, onBlurFn, onFocus]) mock.mockClear();
    const name = canvas.getByRole('textbox', { name: 'Name' });
    await userEvent.clear(name);
    // The text has 20 characters and `maxLength` is 18, so the last two are dropped and the
    // counter reads 18/18.
    await userEvent.type(name, 'A name with nineteen');
    await expect(name).toHaveValue('A name with ninete');
    await expect(canvas.getByText('18/18')).toBeVisible();
    // Tabbing away blurs the field, which calls `onBlurFn`.
    await userEvent.tab();
    await expect(onBlurFn).toHaveBeenCalledOnce();

    await expect(canvas.getByRole('textbox', { name: 'Pet' })).toBeInvalid();
    // The field was given `<` twice, but the message names it once.
    await expect(canvas.getByText('You can’t use these characters: < >')).toBeVisible();
    // An empty list of characters is no error, so the field stays valid.
    await expect(canvas.getByRole('textbox', { name: 'No characters found' })).toBeValid();

    const vaccine = canvas.getByRole('textbox', { name: 'Vaccine' });
    // With `blurOnFocus` the click has to reach `onFocus` once and still leave the field without
    // focus.
    await userEvent.click(vaccine);
    await expect(onFocus).toHaveBeenCalledOnce();
    await expect(vaccine).not.toHaveFocus();
  },
};

function Search() {
  const [text, setText] = useState('');
  return (
    <Input
      withIcon="magnifying-glass"
      placeholder="Search recipes"
      value={text}
      onChangeText={setText}
      deleteAllButton={text !== ''}
      deleteAllAction={() => setText('')}
    />
  );
}

/**
 * The count stops at 0 because the minus is disabled there; nothing in the setter holds it back.
 */
function Bottles() {
  const [count, setCount] = useState(1);
  return (
    <QuantitySelector
      quantity={`${count} bottles`}
      isMinusDisabled={count === 0}
      onPressMinus={() => setCount(count - 1)}
      onPressPlus={() => setCount(count + 1)}
    />
  );
}

export const Lines: Story = {
  render: () => (
    <Box gap={16}>
      <Search />
      <Input noShadow label="Amount" secondLabel="Grams" defaultValue="200" />
      <Input noShadow secondLabel="Wein" labelOrientation="horizontal" defaultValue="Riesling" />
      <Bottles />
      <QuantitySelector numberInBox quantity="18 °C" accessibilityLabel="Temperature" />
    </Box>
  ),
  play: async ({ canvas }) => {
    const search = canvas.getByRole('textbox', { name: 'Search recipes' });
    // The clear button exists only while there is text, so it must be absent before typing.
    await expect(canvas.queryByRole('button', { name: 'Clear' })).toBeNull();
    await userEvent.type(search, 'soup');
    await userEvent.click(canvas.getByRole('button', { name: 'Clear' }));
    await expect(search).toHaveValue('');

    // This selector has no label of its own and takes the default name. The other one is called
    // Temperature, so the query finds a single button.
    const fewer = canvas.getByRole('button', { name: 'Decrease: Quantity' });
    // The count starts at 1, so one press reaches 0 and disables the button.
    await userEvent.click(fewer);
    await expect(canvas.getByText('0 bottles')).toBeVisible();
    await expect(fewer).toBeDisabled();
  },
};
