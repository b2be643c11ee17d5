import type { authEndpoints } from '@/account/model/authEndpoints';
import { sign } from '../accounts/createTokens';
import type { Handlers } from './Handlers';

const firstUserInfo = { userDnd: false, tdCrossSell: { allCycles: 0, badWeatherCycles: 0 } };

export const authHandlers: Handlers<typeof authEndpoints> = {
  introspectCognitoToken: ({ headers }) => ({ payload: { tokenSigned: sign(String(headers['id-token'])) } }),
  getUserInfo: ({ person, address }) => ({
    payload: { ...firstUserInfo, ...(person.records.read(address) as object) },
  }),
  updateUserInfo({ person, address, body }) {
    person.records.merge(address, body);
    return { payload: { ...firstUserInfo, ...(person.records.read(address) as object) } };
  },
};
