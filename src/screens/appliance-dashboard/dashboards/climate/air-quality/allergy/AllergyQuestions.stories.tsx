/*
 * Runs `AllergyQuestions` in Storybook and checks that choosing an allergen also answers the first
 * question.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { AllergicProfileType } from '../model/allergicProfile';
import { AllergyQuestions } from './AllergyQuestions';

const meta = { component: AllergyQuestions } satisfies Meta<typeof AllergyQuestions>;
export default meta;

/** Whoever has skipped the first question must not be saved as not allergic. */
export const AllergenBeforeTheFirstAnswer: StoryObj<typeof meta> = {
  args: { answers: { val: undefined, pollens: [] }, onChange: fn() },
  // Opens the allergen drawer, ticks the first tile and confirms. `onChange` is a mock that
  // doesn't feed anything back, so the expected `val` must come from the confirmation itself.
  async play({ args }) {
    await userEvent.click(await screen.findByTestId('allergic_choice'));
    await userEvent.click((await screen.findAllByRole('checkbox'))[0]!);
    await userEvent.click(screen.getByRole('button', { name: 'Confirm' }));
    await waitFor(() =>
      expect(args.onChange).toHaveBeenCalledWith(expect.objectContaining({ val: AllergicProfileType.allergic })),
    );
  },
};
