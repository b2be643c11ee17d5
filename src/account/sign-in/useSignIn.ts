import { useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { formProblem, type FormProblem } from '../model/formProblem';
import { missingInSignIn } from '../model/signInRules';
import { authSlice, PASSOWORD_CHANGE_PHASE } from '../state/authSlice';
import { signIn } from './signIn';

/** The state of the sign-in form: values, error, and whether a request is in progress. */
export function useSignIn() {
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [problem, setProblem] = useState<FormProblem>();
  const [isBusy, setIsBusy] = useState(false);
  // A ref, since a second tap may come before the next render.
  const isSent = useRef(false);
  const isPasswordNew =
    useAppSelector(authSlice.selectors.getPasswordChangePhase) === PASSOWORD_CHANGE_PHASE.PASSWORD_CHANGED;
  const [wasPasswordNew, setWasPasswordNew] = useState(false);

  if (isPasswordNew !== wasPasswordNew) {
    setWasPasswordNew(isPasswordNew);
    // What was refused here was the old one.
    if (isPasswordNew && problem) {
      setPassword('');
      setProblem(undefined);
    }
  }

  const submit = async () => {
    if (isSent.current) return undefined;
    let found = missingInSignIn(email, password);
    if (!found) {
      isSent.current = true;
      setIsBusy(true);
      await dispatch(signIn(email.trim(), password)).catch((failure: unknown) => {
        logger.warn('[sign-in]', failure);
        found = formProblem(failure, 'INVALID_CREDENTIALS');
      });
      isSent.current = false;
      setIsBusy(false);
    }
    setProblem(found);
    return found;
  };

  return { email, setEmail, password, setPassword, problem, setProblem, isBusy, submit };
}
