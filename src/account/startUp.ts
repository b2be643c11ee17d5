import { AuthScreen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { authSlice } from './state/authSlice';

/** What a person sees and needs before being signed in. The rest of the account comes with the other subsystems. */
export const accountStartUp: Subsystem = {
  name: 'account',
  slices: [authSlice],
  screens: {
    [AuthScreen.Ciam]: { load: async () => (await import('./CiamScreen')).CiamScreen },
  },
};
