/*
 * Runs registration, password reset and the profile of an account. Registration opens a session
 * that waits for a mailed code, and validation confirms the person and gives that session its
 * challenge. A reset takes two calls of the same operation, first without and then with the code.
 * The people, sessions and mailbox are shared with the rest of the cloud, while the reset codes
 * live only here.
 */
import { newPasswordProblem } from '@/account/model/registrationRules';
import type { userEndpoints } from '@/account/model/userEndpoints';
import { completeActions } from '../accounts/pendingActions';
import { createPerson } from '../accounts/Person';
import type { Cloud } from '../Cloud';
import { countriesIn } from './countries';
import { refuse, refusalOf } from './ciamHandlers';
import type { Handlers } from './Handlers';

export function userHandlers({ people, sessions, mailbox }: Cloud): Handlers<typeof userEndpoints> {
  // The latest code for each email address. Asking again replaces the earlier one.
  const resetCodes = new Map<string, string>();

  return {
    registrationRequest({ body: { userdata, password } }) {
      // An address that was never confirmed can register again, so an abandoned attempt doesn't
      // block it.
      if (people.find(userdata.email)?.isConfirmed) throw refuse(409, 'known address');
      if (newPasswordProblem(password)) throw refuse(400, 'weak password');
      const { phonenumber: phoneNumber, ...data } = userdata;
      const person = createPerson({ ...data, phoneNumber, isConfirmed: false });
      people.add(person, password);
      const session = sessions.open(person, { awaitedCode: mailbox.sendCode(person.email, 'Welcome') });
      return { session_id: session.id, verify_required: true };
    },

    validateRegistration({ body: { session_id, code, code_challenge } }) {
      const session = sessions.find(session_id);
      // The code is cleared once it has been used, and a session that awaits none is refused. A
      // second try with the same code therefore fails.
      if (!session?.awaitedCode || session.awaitedCode !== code) throw refuse(400, 'wrong code');
      session.awaitedCode = undefined;
      session.challenge = code_challenge;
      session.person.isConfirmed = true;
      return {};
    },

    resetPassword({ body: { email, password, otp } }) {
      // Checked in both steps, so a weak password is refused before any code is sent.
      if (newPasswordProblem(password)) throw refuse(400, 'weak password');
      const person = people.find(email);
      // The answer is the same for unknown addresses, and so doesn't tell whether an account
      // exists. Only a known one gets mail.
      if (!otp) {
        if (person) resetCodes.set(person.email, mailbox.sendCode(person.email, 'New password'));
        return { otp: true };
      }
      // This refusal is returned as the answer, whereas the ones above are thrown.
      if (!person || resetCodes.get(person.email) !== otp) return refusalOf('wrong code');
      resetCodes.delete(person.email);
      people.setPassword(person, password);
      // The code came by mail, so it also proves the address of somebody who never finished
      // registering. Ending the sessions makes every device sign in with the new password.
      person.isConfirmed = true;
      sessions.endAllOf(person);
      return {};
    },

    retrieveApplicationProfile: ({ headers: { host }, body: { language } }) => ({
      signup: {},
      policies: {
        termsAndCondition: { privacy_version: '4.0', url: `http://${host}/crm/terms` },
        eula: { url: `http://${host}/crm/licence` },
      },
      countries: countriesIn(language),
    }),

    retrieveUserProfile({ person }) {
      const { email, name, surname, country, phoneNumber = '' } = person;
      return { user: { email, name, surname, country, phoneNumber } };
    },

    updateCurrentUserProfile({ person, body: { phoneNumber } }) {
      // A request without a number keeps the old one.
      person.phoneNumber = phoneNumber ?? person.phoneNumber;
      return { payload: {} };
    },

    removeCompletedActions({ person, body: { actions } }) {
      completeActions(person, actions);
      return { payload: {} };
    },
  };
}
