import { useCallback, useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { passwordResetProblems } from '../model/registrationRules';
import { formProblem } from '../model/formProblem';
import { authSlice, PASSOWORD_CHANGE_PHASE } from '../state/authSlice';
import { useForm } from './useForm';

const { actions, selectors } = authSlice;

/** Resets the password: the request is sent first without a code, and then again with the code from the e-mail. */
export function usePasswordReset() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectors.authLoading);
  const phase = useAppSelector(selectors.getPasswordChangePhase);
  const failure = useAppSelector(selectors.getResetPasswordError);
  const { email = '' } = useKuvRoute<'ForgotPsw'>().params;
  const form = useForm({ email, password: '', confirmPassword: '' }, passwordResetProblems);
  // Otherwise the answer is a late one, to a request of an earlier visit.
  const [asked, setAsked] = useState<{ otp?: string }>();
  const [awaitsCode, setAwaitsCode] = useState(false);
  // A wrong code resets the phase, but the person stays on the code page.
  if (phase === PASSOWORD_CHANGE_PHASE.REQUEST_SENT && asked && !awaitsCode) setAwaitsCode(true);

  const forget = useCallback(() => {
    dispatch(actions.resetPasswordChangeStatus(null));
    dispatch(actions.resetPasswordError(null));
  }, [dispatch]);
  useEffect(() => {
    forget();
    return forget;
  }, [forget]);

  return {
    form,
    isLoading,
    awaitsCode,
    isChanged: phase === PASSOWORD_CHANGE_PHASE.PASSWORD_CHANGED,
    problem:
      !isLoading && failure != null ? formProblem(failure, asked?.otp ? 'GENERIC_INV_OTP' : 'DATA_REFUSED') : undefined,
    send(otp?: string) {
      form.submit();
      if (isLoading || !form.isValid) return;
      forget();
      setAsked({ otp });
      dispatch(actions.resetPassword({ email: form.values.email.trim(), password: form.values.password, otp }));
    },
    /** Back to address and password. */
    startOver() {
      forget();
      setAsked(undefined);
      setAwaitsCode(false);
    },
  };
}

export type PasswordReset = ReturnType<typeof usePasswordReset>;
