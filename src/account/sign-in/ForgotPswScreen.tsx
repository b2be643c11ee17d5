/*
 * Switches between two pages for a forgotten password, the form for the new one and the input for
 * the code, as `usePasswordReset` reports. When the change is done, a dialog lies over the current
 * page, and both its button and closing it lead to the sign-in.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { Modals } from '../components/Modals';
import { NewPasswordPage } from '../components/NewPasswordPage';
import { ResetCodePage } from '../components/ResetCodePage';
import { usePasswordReset } from './usePasswordReset';

const toSignIn = () => NavigationService.navigate(AuthScreen.Ciam);

/** Changes a forgotten password. */
export function ForgotPswScreen() {
  // Called here and not in the pages, so that what the hook holds outlives the switch from one
  // page to the other.
  const reset = usePasswordReset();
  return (
    <>
      {reset.awaitsCode ? <ResetCodePage {...reset} /> : <NewPasswordPage {...reset} />}
      {reset.isChanged && (
        <Modals.Feedback
          modalType="brand"
          illustrationName="SUCCESS"
          title={translate('CIAM.FORGOT_PASSWORD.DONE_TITLE')}
          description={translate('CIAM.FORGOT_PASSWORD.DONE_TEXT')}
          primaryButton={{ label: translate('CIAM.SIGN_IN.SUBMIT'), onPress: toSignIn }}
          onClose={toSignIn}
        />
      )}
    </>
  );
}
