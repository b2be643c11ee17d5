/*
 * Looks for a sign-up that still lacks its code, and shows a warning with a button if there is
 * one. The button puts the sign-up back into the store and then opens the page for the code, which
 * reads it from there.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { Notice } from '../components/Notice';
import { unfinishedSignUp, type SignUp } from '../session/unfinishedSignUp';
import { authSlice } from '../state/authSlice';

/** Leads back to the page for the code, if a sign-up still waits for it. */
export function UnfinishedSignUp() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // The answer to a sign-up may come after the person has gone back to this page.
  const latest = useAppSelector(authSlice.selectors.getSessionId);
  const [signUp, setSignUp] = useState<SignUp>();
  // The page can stay mounted below others, so the search is repeated whenever it gets the focus.
  // `latest` isn't read inside: it only starts a new search when the session id changes.
  useEffect(() => {
    if (isFocused) void unfinishedSignUp.find().then(setSignUp);
  }, [isFocused, latest]);
  if (!signUp) return null;

  // Gets the sign-up as an argument because TypeScript doesn't carry the check for `undefined`
  // above into a function declaration.
  function goOn({ sessionId, email }: SignUp) {
    // The code page takes session id and address from the store, not from the route, so they have
    // to be there before it opens.
    dispatch(
      authSlice.actions.userRegistrationSuccess({
        sessionId,
        email,
        verifyRequired: true,
        userRegistrationError: null,
      }),
    );
    NavigationService.navigate(AuthScreen.OTP, { isSignUp: true });
  }
  return (
    <Box gap={8}>
      <Notice kind="warning" text={translate('CIAM.SIGN_IN.NOT_SIGNED_UP')} />
      <ActionButton
        variant="outlined"
        label={translate('CIAM.SIGN_IN.ENTER_CODE')}
        onPress={() => goOn(signUp)}
        isFullWidth
      />
    </Box>
  );
}
