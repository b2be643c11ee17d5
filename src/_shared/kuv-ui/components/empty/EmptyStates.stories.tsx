/*
 * Shows the empty state of a list, with and without a button, and the page for a general error.
 * The play functions check that a press reaches the right one of the two handlers, depending on
 * whether the button is disabled.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { GenericError } from './GenericError';
import { ProgramsEmptyState } from './ProgramsEmptyState';

const meta = {
  component: ProgramsEmptyState,
  args: {
    title: 'OV.EMPTY_STATE.FAVORITES',
    icon: 'emptyStateFavorites',
    svgMode: true,
    buttonName: 'OV.EMPTY_STATE.GO_RECIPES',
    buttonAction: fn(),
    buttonDisabledAction: fn(),
  },
} satisfies Meta<typeof ProgramsEmptyState>;
export default meta;

/**
 * The second one has neither title nor button, so the lookup by role below finds a single button.
 */
export const Programs: StoryObj<typeof meta> = {
  render: (args) => (
    <Box gap={24}>
      <ProgramsEmptyState {...args} />
      <ProgramsEmptyState icon="emptyStatePrograms" svgMode />
    </Box>
  ),
  play: async ({ args, canvas }) => {
    // The name is the translated text of the `buttonName` key, so this depends on the English
    // wording.
    await userEvent.click(canvas.getByRole('button', { name: 'Go to recipes' }));
    await expect(args.buttonAction).toHaveBeenCalledOnce();
  },
};

export const Disabled: StoryObj<typeof meta> = {
  args: { title: 'OV.EMPTY_STATE.PROGRAMS', icon: 'emptyStatePrograms', buttonDisabled: true },
  // The design gives the button the colours of a disabled one although it can be pressed, so their contrast isn't
  // checked.
  parameters: { a11y: { config: { rules: [{ id: 'color-contrast', enabled: false }] } } },
  play: async ({ args, canvas }) => {
    // The disabled button must still accept presses, as it hands them to `buttonDisabledAction`
    // instead of `buttonAction`.
    await userEvent.click(canvas.getByRole('button'));
    await expect(args.buttonDisabledAction).toHaveBeenCalledOnce();
    await expect(args.buttonAction).not.toHaveBeenCalled();
  },
};

export const Failed: StoryObj = { render: () => <GenericError onButtonPress={fn()} /> };
