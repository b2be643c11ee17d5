/*
 * Shows the sign-in page: email and password, the ways to a new password or account, and the demo.
 * useSignIn holds the input and the current problem, and this screen decides where that problem
 * appears and which field gets the focus. A failed start of the demo goes into the same problem
 * state. Above the form there's room for the reason of an unrequested sign-out, a locked session
 * and an unfinished sign-up.
 */
import { useRef, type ComponentRef } from 'react';
import type { TextInput } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { PasswordField } from '@/_shared/design-system/components/input/PasswordField';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { Logo } from '@/generated/icons/logo';
import { CredentialForm } from '@/platform/credential-form/CredentialForm';
import { AccountPage } from '../components/AccountPage';
import { DemoCard } from '../components/DemoCard';
import { Notice } from '../components/Notice';
import { AccessibilityIDs } from '../model/accessibilityIds';
import { authSlice } from '../state/authSlice';
import { LockedSession } from './LockedSession';
import { UnfinishedSignUp } from './UnfinishedSignUp';
import { useSignIn } from './useSignIn';

/**
 * What the refs of the two fields hold, needed here for focus().
 */
type Input = ComponentRef<typeof TextInput>;

/** The messages for people who were signed out without having requested it. */
const reasons: Readonly<Record<string, string>> = {
  sessionEnded: 'CIAM.SIGN_IN.SESSION_ENDED',
  notFinished: 'CIAM.SIGN_IN.NOT_FINISHED',
};

/**
 * Serves two links, the one for another kind of account and the one for signing up: both lead to
 * the same choice.
 */
const openChoice = () => NavigationService.navigate(AuthScreen.SignUpChoice);

export function CiamScreen() {
  // A reason without an entry in `reasons` shows no notice.
  const { reason } = useKuvRoute<'Ciam'>().params;
  const { email, setEmail, password, setPassword, problem, setProblem, isBusy, submit } = useSignIn();
  // Affects just the button, which shows its loading state during this as well as during a
  // submission.
  const isComingBack = useAppSelector(authSlice.selectors.authLoading);
  const emailField = useRef<Input>(null);
  const passwordField = useRef<Input>(null);
  // Puts a problem in one place. One with the field 'email' appears under the email and gives
  // undefined for the password; one without a field matches neither and appears as a notice above
  // the button.
  const problemOf = (field: string | undefined) =>
    problem && problem.field === field ? translate(problem.textKey) : undefined;

  // Uses what submit returns, because `problem` in this closure is still the one from the render
  // before the submission. A problem with a field moves the focus there, 'email' to the email and
  // any other to the password; one without a field leaves the focus alone.
  const submitAndPoint = async () => {
    const found = await submit();
    if (found?.field) (found.field === 'email' ? emailField : passwordField).current?.focus();
  };

  // The notice about the sign-out gives way as soon as there's a problem, so an old message
  // doesn't stand beside a newer one. The email's return key depends on the password: if that's
  // empty, the focus moves on to it, and blurOnSubmit is false so that the keyboard needn't close
  // in between; if it's filled, such as by a password manager, the form is submitted at once.
  return (
    <AccountPage
      title={translate('CIAM.SIGN_IN.TITLE')}
      subtitle={translate('CIAM.SIGN_IN.SUBTITLE')}
      picture={
        <Box paddingTop={24} paddingBottom={16} marginLeft={-10}>
          <Logo testID={AccessibilityIDs.Logo} accessibilityLabel="Kuv" />
        </Box>
      }
    >
      {reason && reasons[reason] && !problem && <Notice kind="warning" text={translate(reasons[reason])} />}
      <LockedSession />
      <UnfinishedSignUp />
      <CredentialForm>
        <Box gap={16}>
          <TextField
            ref={emailField}
            testID={AccessibilityIDs.Email}
            label={translate('CIAM.SIGN_IN.EMAIL')}
            value={email}
            onChange={setEmail}
            errorMessage={problemOf('email')}
            autoComplete="username"
            textContentType="username"
            autoCapitalize="none"
            autoCorrect={false}
            keyboardType="email-address"
            returnKeyType="next"
            blurOnSubmit={!!password}
            onSubmitEditing={() => (password ? void submitAndPoint() : passwordField.current?.focus())}
          />
          <PasswordField
            ref={passwordField}
            testID={AccessibilityIDs.Password}
            label={translate('CIAM.SIGN_IN.PASSWORD')}
            value={password}
            onChange={setPassword}
            errorMessage={problemOf('password')}
            returnKeyType="go"
            onSubmitEditing={() => void submitAndPoint()}
          />
          <Box testID={AccessibilityIDs.ForgotPassword} alignSelf="flex-end">
            <LinkButton
              label={translate('CIAM.SIGN_IN.FORGOT_PASSWORD')}
              onPress={() => NavigationService.navigate(AuthScreen.ForgotPsw, { email })}
            />
          </Box>
          {problem && !problem.field && <Notice text={translate(problem.textKey)} />}
          <ActionButton
            testID={AccessibilityIDs.Login}
            variant="primaryBrand"
            label={translate('CIAM.SIGN_IN.SUBMIT')}
            onPress={() => void submitAndPoint()}
            isLoading={isBusy || isComingBack}
            isFullWidth
          />
        </Box>
      </CredentialForm>
      <Box alignItems="center" gap={16}>
        <LinkButton label={translate('CIAM.SIGN_IN.OTHER_ACCOUNT')} onPress={openChoice} />
        <Box flexDirection="row" flexWrap="wrap" justifyContent="center" alignItems="center" gap={6}>
          <Typography variant="body_sm_regular">{translate('CIAM.SIGN_IN.NO_ACCOUNT')}</Typography>
          <Box testID={AccessibilityIDs.SignUp}>
            <LinkButton label={translate('CIAM.SIGN_IN.SIGN_UP')} onPress={openChoice} />
          </Box>
        </Box>
      </Box>
      <Box flexGrow={1} justifyContent="flex-end">
        <DemoCard onFailure={() => setProblem({ textKey: 'CIAM.SIGN_IN.NO_ANSWER' })} />
      </Box>
    </AccountPage>
  );
}
