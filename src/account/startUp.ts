import type { ComponentType } from 'react';
import { AuthScreen } from '@/app/core/Screen';
import { bringSubsystems } from '@/app/core/session';
import type { ScreenEntry, Subsystem } from '@/app/core/Subsystem';
import { authSlice } from './state/authSlice';

/** Wraps a screen that needs the texts and epics of other subsystems, and loads these first. */
const withSubsystems = (load: () => Promise<ComponentType>): ScreenEntry => ({
  load: async () => (await Promise.all([load(), bringSubsystems()]))[0],
});

/**
 * The screens and epics that are needed before the sign-in. The rest of the account is loaded with the other
 * subsystems.
 */
export const accountStartUp: Subsystem = {
  name: 'account',
  slices: [authSlice],
  screens: {
    [AuthScreen.Ciam]: { load: async () => (await import('./sign-in/CiamScreen')).CiamScreen },
    [AuthScreen.SignUpChoice]: withSubsystems(
      async () => (await import('./sign-in/SignUpChoiceScreen')).SignUpChoiceScreen,
    ),
    [AuthScreen.RegistrationPreview]: withSubsystems(
      async () => (await import('./sign-in/RegistrationPreviewScreen')).RegistrationPreviewScreen,
    ),
    [AuthScreen.Registration]: withSubsystems(
      async () => (await import('./sign-in/RegistrationScreen')).RegistrationScreen,
    ),
    [AuthScreen.OTP]: withSubsystems(async () => (await import('./sign-in/OTPScreen')).OTPScreen),
    [AuthScreen.ForgotPsw]: withSubsystems(async () => (await import('./sign-in/ForgotPswScreen')).ForgotPswScreen),
    [AuthScreen.DataIntegration]: withSubsystems(
      async () => (await import('./sign-in/DataIntegrationScreen')).DataIntegrationScreen,
    ),
  },
};
