import { leaveSession } from '@/account/session/leaveSession';
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';

/** Ends the demo with its simulations, and returns to the sign-in. */
export const stopDemoMode = (): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(leaveSession());
  NavigationService.resetStart(AuthScreen.Ciam);
};

/** Ends the demo for somebody who wants an account. The way back from the sign-up is the sign-in. */
export const signUpFromDemo = (): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(stopDemoMode());
  NavigationService.navigate(AuthScreen.SignUpChoice);
};
