import { exchange } from '@/services/exchange';
import { getSfConfig, type PersonAccountChanges } from '../model/sfConfig';

interface CrmAccess {
  sfPersonAccountId: string;
  sfAccessToken: string;
}

/** Changes the person's account in the CRM, which has its own access token. An error status rejects. */
export async function patchPersonAccount({ sfPersonAccountId, sfAccessToken }: CrmAccess, data: PersonAccountChanges) {
  const { updateSfUserURL } = await getSfConfig();
  await exchange({
    method: 'PATCH',
    baseURL: updateSfUserURL(sfPersonAccountId),
    url: '',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${sfAccessToken}` },
    data,
    timeout: 20_000,
  });
}
