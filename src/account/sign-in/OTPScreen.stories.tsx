/*
 * Shows the page for the code as it is after a sign-up, and checks how refusals are worded. One
 * story refuses the request for a new code through a mocked client, the other puts refusals of the
 * sign-up straight into the store.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { of } from 'rxjs';
import { expect, spyOn, userEvent } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { CiamMicroservice } from '@/services/clients/CiamMicroservice';
import { CIAM_ERROR } from '../model/ciamErrors';
import { authSlice } from '../state/authSlice';
import { OTPScreen } from './OTPScreen';

const meta = {
  title: 'Account/Code',
  component: OTPScreen,
  parameters: { slices: [authSlice] },
  // The screen reads `isSignUp` from its route, so the route is supplied by hand. With `true` it
  // listens to the validation error, which the second story dispatches.
  render: () => (
    <NavigationRouteContext value={{ key: 'otp', name: 'OTP', params: { isSignUp: true } } as never}>
      <OTPScreen />
    </NavigationRouteContext>
  ),
} satisfies Meta<typeof OTPScreen>;
export default meta;

const [outdated, taken] = [{ error: { message: 'expired' } }, { error: { code: CIAM_ERROR.EMAIL_IN_USE } }];

export const NoNewCodeForAnAttemptThatIsOver: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    // The refusal comes in the body of a response with status 200, so the mock emits a value and
    // does not fail.
    const resend = spyOn(CiamMicroservice, 'resendOTP').mockReturnValue(of({ status: 200, data: outdated }) as never);
    await userEvent.click(await canvas.findByRole('button', { name: 'Send a new code' }));
    await expect(await canvas.findByText('This took too long. Go back and try again.')).toBeVisible();
    resend.mockRestore();
  },
};

export const EveryRefusalIsTold: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    // The screen clears the failure in the store when it mounts. A refusal dispatched before that
    // would be wiped out, so the button is awaited first.
    await canvas.findByRole('button', { name: 'Send a new code' });
    for (const [refusal, text] of [
      [taken, 'There’s already an account'],
      [{ code: CIAM_ERROR.INVALID_CREDENTIALS }, 'This code isn’t right'],
    ] as const) {
      getStore().dispatch(authSlice.actions.validateUserRegistrationError(refusal));
      await expect(await canvas.findByText(new RegExp(text))).toBeVisible();
    }
  },
};
