/*
 * Answers for the signed-in person's profile, which is kept as one record at the request's
 * address, and signs the id token from the headers. Stored values are spread after the defaults
 * and so win over them.
 */
import type { authEndpoints } from '@/account/model/authEndpoints';
import { sign } from '../accounts/createTokens';
import type { Handlers } from './Handlers';

const tdCrossSell = { allCycles: 0, badWeatherCycles: 0 };

export const authHandlers: Handlers<typeof authEndpoints> = {
  introspectCognitoToken: ({ headers }) => ({ payload: { tokenSigned: sign(String(headers['id-token'])) } }),
  // The maker has promised no more. A change is answered with everything.
  getUserInfo: ({ person, address }) => ({
    payload: { tdCrossSell, ...(person.records.read(address) as object), userDnd: undefined, pgCycleSurvey: undefined },
  }),
  updateUserInfo({ person, address, body }) {
    // Merged first and then read back, so the answer also holds fields that this change didn't
    // mention.
    person.records.merge(address, body);
    return { payload: { userDnd: false, tdCrossSell, ...(person.records.read(address) as object) } };
  },
};
