/*
 * Checks in Storybook that the Return key moves from one field of the registration form to the
 * next without sending it. The form depends on loaded countries, so a wrapper puts one into the
 * store.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useLayoutEffect } from 'react';
import { expect, userEvent, waitFor } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { useAppDispatch } from '@/app/core/hooks';
import { authSlice } from '../state/authSlice';
import { RegistrationScreen } from './RegistrationScreen';

/** The countries have been loaded. */
function Form() {
  const dispatch = useAppDispatch();
  // Layout effects run before the passive effects of the same mount, so the country is in the
  // store by the time those of the screen run.
  useLayoutEffect(() => {
    const countries = [{ 'alpha-2': 'DE', name: 'Germany' }];
    dispatch(authSlice.actions.storeApplicationProfile({ countries } as never));
  }, [dispatch]);
  return (
    <StoryStack>
      <RegistrationScreen />
    </StoryStack>
  );
}

const meta = {
  title: 'Account/Registration',
  component: Form,
  parameters: { slices: [authSlice] },
} satisfies Meta<typeof Form>;
export default meta;

export const TheReturnKeyLeadsToTheNextField: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    await userEvent.type(await canvas.findByLabelText('First name'), 'Anna{Enter}');
    await waitFor(() => expect(canvas.getByLabelText('Last name')).toHaveFocus());
    // Sending the form would have marked the fields that are still empty, so no mark means that
    // the key only moved the focus.
    await expect(document.querySelector('[aria-invalid=true]')).toBeNull();
  },
};
