import { firstValueFrom } from 'rxjs';
import { logger } from '@/app/core/logger';
import { SecureRecord } from './SecureRecord';

export interface SignUp {
  sessionId: string;
  email: string;
}

const kept = new SecureRecord<SignUp & { at: number }>('kuv.signUp');
const KEPT_MS = 24 * 60 * 60 * 1000;

const store = (signUp: (SignUp & { at: number }) | undefined) =>
  void kept.store(signUp).subscribe({ error: (error: unknown) => logger.warn('[sign-up] not kept', error) });

/** The sign-up that waits for its code. The person reads the code elsewhere, and the system may end the app meanwhile. */
export const unfinishedSignUp = {
  keep: (signUp: SignUp) => store({ ...signUp, at: Date.now() }),
  forget: () => store(undefined),
  /** Forgets this sign-up, unless another one has replaced it. */
  giveUp(sessionId: string) {
    if (kept.value$.value?.sessionId === sessionId) store(undefined);
  },
  async find(): Promise<SignUp | undefined> {
    const signUp = kept.value$.value ?? (await firstValueFrom(kept.load()).catch(() => undefined));
    return signUp && Date.now() - signUp.at < KEPT_MS ? signUp : undefined;
  },
};
