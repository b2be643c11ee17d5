import type { Area } from '../http/httpServer';
import { Refusal } from '../http/Refusal';
import type { Sessions } from '../accounts/Sessions';

/** The person accounts of the CRM, which the app patches with the CRM's own token. */
export const createCrm =
  (sessions: Sessions): Area =>
  ({ method, headers, address }) => {
    const person = sessions.ofToken('access_token', headers.authorization?.replace('Bearer ', ''))?.person;
    if (!person || !address.endsWith(`/${person.accountId}`))
      throw new Refusal(401, { message: 'Not the account of this token' });
    if (method === 'PATCH') person.lacksData = false;
    return { body: {} };
  };
