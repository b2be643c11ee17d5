import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { asPage } from '@/notifications/asPage';
import { AccessibilityIDs } from '../model/accessibilityIds';
import { authSlice } from '../state/authSlice';
import { ForgotPswScreen } from './ForgotPswScreen';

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
    answer();
    await userEvent.type(screen.getByTestId(AccessibilityIDs.Email), 'ada@kuv.example');
    await userEvent.type(screen.getByTestId(AccessibilityIDs.Password), 'Waschtag-1');
    await userEvent.type(repeated, 'Waschtag-1{Enter}');
    await expect(repeated).toBeInTheDocument();
    answer();
    await screen.findByTestId(AccessibilityIDs.Otp);
  },
};
