/*
 * One page serves two flows, and `isSignUp` from the route decides which failure is read and
 * cleared and which action carries the code. The code goes through the store, which reports
 * loading and refusal back, while a new code is requested from the client directly and its
 * progress is kept in the component. `formProblem` gives both kinds of failure a text and a field,
 * so a wrong code is marked at the input and other problems appear as a notice.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { firstValueFrom } from 'rxjs';
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { CodeInputField } from '@/_shared/design-system/components/input/CodeInputField';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { httpClients } from '@/services/httpClients';
import { AccountPage } from '../components/AccountPage';
import { Notice } from '../components/Notice';
import { AccessibilityIDs } from '../model/accessibilityIds';
import { CODE_LENGTH } from '../model/codeLength';
import { formProblem } from '../model/formProblem';
import { unfinishedSignUp } from '../session/unfinishedSignUp';
import { authSlice } from '../state/authSlice';

const { actions, selectors } = authSlice;

/** Takes the code that came by e-mail, after a sign-up or where the sign-in wants one. */
export function OTPScreen() {
  const { isSignUp = false } = useKuvRoute<'OTP'>().params;
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectors.authLoading);
  const sessionId = useAppSelector(selectors.getSessionId) ?? '';
  const email = useAppSelector(selectors.getSignUpEmail);
  const failure = useAppSelector(isSignUp ? selectors.getValidationError : selectors.getOtpError);
  const [code, setCode] = useState('');
  const [isTooShort, setTooShort] = useState(false);
  const [isResending, setResending] = useState(false);
  const [notice, setNotice] = useState<{ textKey: string; kind: 'error' | 'success' }>();
  // Held back while a request runs, so the refusal of the previous code isn't shown as the answer
  // to the current one.
  const problem = !isLoading && failure != null ? formProblem(failure, 'GENERIC_INV_OTP') : undefined;

  const forgetFailure = () =>
    dispatch(isSignUp ? actions.validateUserRegistrationError(null) : actions.setOtpError(null));
  // The failure in the store outlives this page, so one from an earlier visit is cleared on mount.
  // The effect event lets the effect do without dependencies and so run for the mount alone, not
  // after each render.
  const begin = useEffectEvent(forgetFailure);
  useEffect(() => void begin(), []);

  // An edit withdraws what was said about the old input. The store is touched only if it holds a
  // failure, which spares a dispatch per keystroke.
  const change = (text: string) => {
    setCode(text);
    setTooShort(false);
    if (failure) forgetFailure();
  };

  // Takes the text as an argument because the input also calls it through `onComplete`, when the
  // `code` of the current render may still lack the last character.
  const submit = (typed: string) => {
    // The input can complete a code while the button is busy, so a second dispatch has to be
    // stopped here.
    if (isLoading) return;
    setNotice(undefined);
    // One character fewer than `CODE_LENGTH` sets the message and ends the attempt on the next
    // line; the full length clears the message and goes on.
    setTooShort(typed.length < CODE_LENGTH);
    if (typed.length < CODE_LENGTH) return;
    forgetFailure();
    dispatch(isSignUp ? actions.validateUserRegistration(typed) : actions.setOtp(typed));
  };

  // Empties the input and the messages before the request, so that its outcome doesn't stand
  // beside an old code or an old refusal.
  const sendNewCode = async () => {
    forgetFailure();
    setCode('');
    setNotice(undefined);
    setResending(true);
    try {
      const { data } = await firstValueFrom(httpClients.ciamMicroservice.resendOTP({ session_id: sessionId }));
      // A refusal can come in the body of a successful response. Throwing it sends it the same way
      // as a failed request.
      if (data?.error) throw data.error;
      setNotice({ textKey: 'CIAM.OTP.RESENT', kind: 'success' });
    } catch (error) {
      logger.warn('[resend code]', error);
      const { field, textKey } = formProblem(error, 'GENERIC_INV_OTP');
      // The service no longer knows this attempt, so no code can finish it.
      const isOver = field === 'code';
      if (isOver) unfinishedSignUp.giveUp(sessionId);
      // For the field `code` the text of `formProblem` would speak of a code, though none was sent
      // here, so the one about the elapsed time replaces it.
      setNotice({ textKey: isOver ? 'CIAM.OTP.TOO_LATE' : textKey, kind: 'error' });
    }
    // Reached after success and failure alike, as the catch block doesn't throw again.
    setResending(false);
  };

  // An input that is too short comes before a refusal, and a problem of another field is left to
  // the notice below the input.
  const codeProblem = isTooShort ? 'CIAM.OTP.EMPTY' : problem?.field === 'code' ? problem.textKey : undefined;

  return (
    <AccountPage
      title={translate('CIAM.OTP.TITLE')}
      subtitle={translate(email ? 'CIAM.OTP.SENT_TO' : 'CIAM.OTP.SUBTITLE', { email, length: CODE_LENGTH })}
      picture={<Illustration name="MAIL" size="lg" />}
      backTestID="BACK_OTP_BTN"
      buttons={{
        buttonPrimary: {
          variant: 'primaryNeutral',
          label: translate('CIAM.OTP.SUBMIT'),
          onPress: () => submit(code),
          isLoading,
        },
        buttonGhost: {
          label: translate('CIAM.OTP.RESEND'),
          onPress: () => void sendNewCode(),
          isDisabled: isLoading,
          isLoading: isResending,
        },
      }}
    >
      <Box testID={AccessibilityIDs.Otp}>
        <CodeInputField
          label={translate('CIAM.OTP.CODE')}
          value={code}
          onChange={change}
          onComplete={submit}
          length={CODE_LENGTH}
          errorMessage={codeProblem && translate(codeProblem, { length: CODE_LENGTH })}
          autoFocus
        />
      </Box>
      {problem && problem.field !== 'code' && <Notice text={translate(problem.textKey)} />}
      {notice && <Notice kind={notice.kind} text={translate(notice.textKey)} />}
    </AccountPage>
  );
}
