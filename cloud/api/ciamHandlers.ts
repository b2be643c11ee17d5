/*
 * Signs a person in, step by step, with a session that the later calls name by its id. `login`
 * checks the password and opens the session, `setOTP` clears the code it may be waiting for, and
 * `token` trades the session and the code verifier for tokens. After that, `refreshToken` renews
 * them until `endSession`. Some refusals are thrown with a status, while those about one-time
 * codes are returned as ordinary answers.
 */
import type { SignedInUser } from '@/account/model/AuthData';
import type { CiamRefusal } from '@/account/model/ciamErrors';
import type { ciamEndpoints } from '@/services/model/ciamEndpoints';
import type { Person } from '../accounts/Person';
import type { Cloud } from '../Cloud';
import { Refusal } from '../http/Refusal';
import type { Handlers } from './Handlers';
import { socialSignInPage } from './socialSignIn';

/** The maker has stated no codes for its refusals, so the app has to manage with none that it knows. */
export const refusalOf = (message: string): CiamRefusal => ({ error: { message } });
export const refuse = (status: number, message: string) => new Refusal(status, { ...refusalOf(message) });

const userOf = ({ email, name, surname, userId, accountId }: Person): SignedInUser => ({
  email,
  fullName: `${name} ${surname}`,
  sfUserId: userId,
  sfPersonAccountId: accountId,
});

export const ciamHandlers = ({ people, sessions, mailbox }: Cloud): Handlers<typeof ciamEndpoints> => ({
  login({ body: { email, password, code_challenge } }) {
    // Asked before the password is checked, so a blocked address gets 429 even with the right one.
    if (people.isBlocked(email)) throw refuse(429, 'blocked');
    const person = people.authenticate(email, password);
    if (!person) throw refuse(401, 'no such person');
    if (!code_challenge) throw new Refusal(400, { message: 'code_challenge is missing' });
    // Comes after all the checks, so no mail goes out for a refused sign-in. Without a code to
    // wait for, `awaitedCode` stays undefined.
    const awaitedCode = person.wantsCode ? mailbox.sendCode(person.email, 'Sign-in') : undefined;
    const session = sessions.open(person, { challenge: code_challenge, awaitedCode });
    return { session_id: session.id, otp_required: person.wantsCode };
  },

  socialLogin: ({ body, headers }) => ({ url: socialSignInPage(headers.host!, body) }),

  setOTP({ body: { session_id, otp } }) {
    const session = sessions.find(session_id);
    // A session that awaits no code is refused too, so an omitted `otp` can't match an undefined
    // code.
    if (!session?.awaitedCode || session.awaitedCode !== otp) return refusalOf('wrong code');
    // A code works once: sending it again finds nothing awaited and is refused.
    session.awaitedCode = undefined;
    return {};
  },

  resendOTP({ body: { session_id } }) {
    const session = sessions.find(session_id);
    if (!session?.awaitedCode) return refusalOf('wrong code');
    // Overwrites the former code, which no longer matches from here on.
    session.awaitedCode = mailbox.sendCode(session.person.email, 'Your new code');
    return {};
  },

  token({ body: { session_id, code_verifier } }) {
    const given = sessions.giveTokens(session_id, code_verifier);
    if (!given) throw new Refusal(400, { message: 'This session gives no tokens' });
    const { id, person } = given.session;
    return {
      session_id: id,
      tokens: given.tokens,
      cognito_identity_id: person.identityId,
      user: userOf(person),
      data_integration_required: person.lacksData,
    };
  },

  refreshToken({ body: { session_id } }) {
    const tokens = sessions.refresh(session_id);
    if (!tokens) throw new Refusal(401, { message: 'This session has ended' });
    return { tokens };
  },

  endSession({ body: { session_id } }) {
    sessions.end(session_id);
    return {};
  },
});
