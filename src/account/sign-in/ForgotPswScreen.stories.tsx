/*
 * Plays the change of a forgotten password in Storybook: the stories dispatch the answers of the
 * service to the shared store by hand and check what the page shows next. The first goes from the
 * form for the new password to the code and its refusals. The second renders the sign-in page and
 * watches its password field while a change is reported from outside.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { asPage } from '@/notifications/asPage';
import { AccessibilityIDs } from '../model/accessibilityIds';
import { authSlice } from '../state/authSlice';
import { CiamScreen } from './CiamScreen';
import { ForgotPswScreen } from './ForgotPswScreen';

/**
 * Called before the page opens, before the form is sent and after it. The status is the same each
 * time, so only the order tells whether the page may go on.
 */
const answer = () => void getStore().dispatch(authSlice.actions.resetPasswordChangeStatus('REQUEST_SENT'));

const meta = {
  title: 'Account/ForgottenPassword',
  component: ForgotPswScreen,
  parameters: { slices: [authSlice] },
  decorators: [asPage],
} satisfies Meta<typeof ForgotPswScreen>;
export default meta;

/** The page was left and opened again before the first request was answered. */
export const OnlyItsOwnRequestLeadsToTheCode: StoryObj<typeof meta> = {
  beforeEach: answer,
  async play() {
    const repeated = await screen.findByTestId(AccessibilityIDs.ConfirmPassword);
    // A late answer to the earlier request: this page has sent nothing yet, so it has to stay on
    // the form.
    answer();
    await userEvent.type(screen.getByTestId(AccessibilityIDs.Email), 'ada@kuv.example');
    await userEvent.type(screen.getByTestId(AccessibilityIDs.Password), 'Waschtag-1');
    await userEvent.type(repeated, 'Waschtag-1{Enter}');
    // The status from the earlier answers is still in the store right after sending, and must not
    // count as the answer to this request.
    await expect(repeated).toBeInTheDocument();
    answer();
    await screen.findByTestId(AccessibilityIDs.Otp);

    // No code was typed that could be wrong.
    await userEvent.click(screen.getByRole('button', { name: 'Send a new code' }));
    getStore().dispatch(authSlice.actions.resetPasswordError({ message: 'not now' }));
    await screen.findByText(/Our service hasn’t accepted/);

    const code = screen.getByRole('textbox');
    await userEvent.type(code, '123456');
    getStore().dispatch(authSlice.actions.resetPasswordError({ message: 'wrong' }));
    await waitFor(() => expect(code).toBeInvalid());
    // Typing again has to take the mark of the refused code away.
    await userEvent.type(code, '6');
    await waitFor(() => expect(code).toBeValid());
  },
};

/** The sign-in lies below while the password is changed. */
export const TheSignInForgetsTheOldPassword: StoryObj<typeof meta> = {
  render: () => <CiamScreen />,
  async play() {
    const password = await screen.findByTestId(AccessibilityIDs.Password);
    await userEvent.type(password, 'Waschtag-1{Enter}');
    // The mark has to be there first, or the check for its absence below would prove nothing.
    await waitFor(() => expect(document.querySelector('[aria-invalid=true]')).not.toBeNull());
    getStore().dispatch(authSlice.actions.resetPasswordChangeStatus('PASSWORD_CHANGED'));
    await waitFor(() => expect(document.querySelector('[aria-invalid=true]')).toBeNull());
    await expect(password).toHaveValue('');
    // A new attempt must be able to fail visibly again, so the mark was cleared and not switched
    // off for good.
    await userEvent.type(password, 'Waschtag-3{Enter}');
    await waitFor(() => expect(document.querySelector('[aria-invalid=true]')).not.toBeNull());
  },
};
