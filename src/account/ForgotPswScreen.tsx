/*
 * Runs both steps of a password reset on one screen. The form's values stay in local state, while
 * the phase and the failure come from the auth slice. Both steps go through send: without a code
 * it asks for an e-mail, with one it changes the password, and the same address and password are
 * sent each time. Once the phase says that the request was sent, the code step opens and stays
 * open until the person goes back.
 */
import { useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { CodeInputField } from '@/_shared/design-system/components/input/CodeInputField';
import { PasswordField } from '@/_shared/design-system/components/input/PasswordField';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { CredentialForm } from '@/platform/credential-form/CredentialForm';
import { AccountPage } from './components/AccountPage';
import { FeedbackModal } from './components/FeedbackModal';
import { Notice } from './components/Notice';
import { PasswordRules } from './components/PasswordRules';
import { AccessibilityIDs } from './model/accessibilityIds';
import { passwordResetProblems } from './model/registrationRules';
import { formProblem } from './model/signUpProblems';
import { authSlice, PASSOWORD_CHANGE_PHASE } from './state/authSlice';
import { useForm } from './useForm';

const { actions, selectors } = authSlice;
/**
 * Sets the length of the input field as well as the point from which the confirm button can be
 * pressed.
 */
const CODE_LENGTH = 6;
const toSignIn = () => NavigationService.navigate(AuthScreen.Ciam);

/** Changes a forgotten password: first address and new password, then the code that came by e-mail. */
export function ForgotPswScreen() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectors.authLoading);
  const phase = useAppSelector(selectors.getPasswordChangePhase);
  const failure = useAppSelector(selectors.getResetPasswordError);
  const form = useForm({ email: '', password: '', confirmPassword: '' }, passwordResetProblems);
  const [code, setCode] = useState('');
  // Kept apart from the phase, which becomes null again when a code is refused. Without it a wrong
  // code would throw the person back to the first step.
  const [isCodeStep, setCodeStep] = useState(false);
  // A refused code takes the phase back, but not the person.
  if (phase === PASSOWORD_CHANGE_PHASE.REQUEST_SENT && !isCodeStep) setCodeStep(true);

  // Clears the phase and the failure, which live in the store and would otherwise outlast this
  // screen.
  const forget = () => {
    dispatch(actions.resetPasswordChangeStatus(null));
    dispatch(actions.resetPasswordError(null));
  };
  // Runs on entry and again on leaving: a phase left at REQUEST_SENT would open the code step at
  // once at the next visit.
  useEffect(() => {
    forget();
    return forget;
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  // Without otp this asks for a code, with it the reset is completed. The buttons therefore call
  // it in an arrow function, since a press event passed on directly would be taken for the code.
  const send = (otp?: string) => {
    // A full code field sends by itself, so a press on the button or the enter key may follow
    // while the request is still running.
    if (isLoading) return;
    form.submit();
    if (!form.isValid) return;
    dispatch(actions.resetPasswordError(null));
    // Only the address is trimmed. Spaces in a password may be meant and are sent as typed.
    dispatch(actions.resetPassword({ email: form.values.email.trim(), password: form.values.password, otp }));
  };

  // The former failure is hidden while a new attempt runs. Afterwards it is shown in one place: at
  // its field if that is on screen, otherwise as a notice. In the code step a problem with the
  // e-mail or password is a notice too, as those fields aren't there.
  const problem = isLoading ? undefined : formProblem(failure);
  const problemOf = (name: 'email' | 'password' | 'confirmPassword') => {
    // The form's own finding goes before the answer from the cloud, which is shown only at the
    // field that it names.
    const textKey = form.shownProblem(name) ?? (problem?.field === name ? problem.textKey : undefined);
    return textKey && translate(textKey);
  };

  if (isCodeStep) {
    return (
      <AccountPage
        title={translate('CIAM.OTP.TITLE')}
        subtitle={translate('CIAM.FORGOT_PASSWORD.CODE_SUBTITLE', { email: form.values.email.trim() })}
        backTestID={AccessibilityIDs.BackPasswordRecovery}
        onBack={() => {
          // Has to come with the step's reset: if the phase stayed at REQUEST_SENT, the next
          // render would open the code step again.
          forget();
          // The typed code belongs to the former request, so the field starts empty if the step is
          // opened again.
          setCode('');
          setCodeStep(false);
        }}
        buttons={{
          buttonPrimary: {
            variant: 'primaryNeutral',
            label: translate('CIAM.FORGOT_PASSWORD.CONFIRM'),
            // Stays disabled below six characters, so five typed digits can't be sent from here.
            onPress: () => send(code),
            isDisabled: code.length < CODE_LENGTH,
            isLoading,
          },
          buttonGhost: { label: translate('CIAM.OTP.RESEND'), onPress: () => send(), isDisabled: isLoading },
        }}
      >
        <Box testID={AccessibilityIDs.Otp}>
          <CodeInputField
            label={translate('CIAM.OTP.CODE')}
            value={code}
            onChange={setCode}
            onComplete={send}
            length={CODE_LENGTH}
            errorMessage={problem?.field === 'code' ? translate(problem.textKey) : undefined}
            autoFocus
          />
        </Box>
        {problem && problem.field !== 'code' && <Notice isProblem text={translate(problem.textKey)} />}
        {phase === PASSOWORD_CHANGE_PHASE.PASSWORD_CHANGED && (
          <FeedbackModal
            modalType="brand"
            illustrationName="SUCCESS"
            title={translate('CIAM.FORGOT_PASSWORD.DONE_TITLE')}
            description={translate('CIAM.FORGOT_PASSWORD.DONE_TEXT')}
            primaryButton={{ label: translate('CIAM.SIGN_IN.SUBMIT'), onPress: toSignIn }}
            onClose={toSignIn}
          />
        )}
      </AccountPage>
    );
  }

  return (
    <AccountPage
      title={translate('CIAM.FORGOT_PASSWORD.TITLE')}
      subtitle={translate('CIAM.FORGOT_PASSWORD.SUBTITLE')}
      backTestID={AccessibilityIDs.BackPasswordRecovery}
      buttons={{
        buttonPrimary: {
          variant: 'primaryNeutral',
          label: translate('CIAM.FORGOT_PASSWORD.SUBMIT'),
          onPress: () => send(),
          isLoading,
        },
      }}
    >
      <CredentialForm>
        <Box gap={16}>
          <TextField
            testID={AccessibilityIDs.Email}
            label={translate('CIAM.SIGN_IN.EMAIL')}
            value={form.values.email}
            onChange={(email) => form.setValue('email', email)}
            onBlurAction={() => form.leaveField('email')}
            errorMessage={problemOf('email')}
            autoComplete="username"
            textContentType="username"
            autoCapitalize="none"
            keyboardType="email-address"
            onSubmitEditing={() => send()}
          />
          {(['password', 'confirmPassword'] as const).map((name) => (
            <PasswordField
              key={name}
              testID={name === 'password' ? AccessibilityIDs.Password : AccessibilityIDs.ConfirmPassword}
              label={translate(name === 'password' ? 'CIAM.PASSWORD.NEW' : 'CIAM.PASSWORD.AGAIN')}
              value={form.values[name]}
              onChange={(password) => form.setValue(name, password)}
              onBlurAction={() => form.leaveField(name)}
              errorMessage={problemOf(name)}
              autoComplete="new-password"
              textContentType="newPassword"
              onSubmitEditing={() => send()}
            />
          ))}
          <PasswordRules password={form.values.password} />
        </Box>
      </CredentialForm>
      {problem && !problem.field && <Notice isProblem text={translate(problem.textKey)} />}
    </AccountPage>
  );
}
