/*
 * Stands in for the identity pool and the file storage that the app uses in turn. A session's
 * token is first exchanged for temporary keys, then an upload signed with them is traced back to
 * its person. Both services share the storage object, which gives out the keys and recognises the
 * signer.
 */
import { cloudConfig } from '@/account/model/cloudConfig';
import type { Cloud } from '../Cloud';
import type { Area } from '../http/httpServer';
import { Refusal } from '../http/Refusal';

const refuse = (__type: string, status = 400) => new Refusal(status, { __type });

/** The identity pool: it returns temporary credentials for a signed-in person's storage. */
export const serveIdentityPool =
  ({ sessions, storage }: Pick<Cloud, 'sessions' | 'storage'>): Area =>
  ({ headers, body }) => {
    // Only the part after the last dot counts, so "Service.GetId" means "GetId". Any other
    // operation is answered with credentials.
    const operation = String(headers['x-amz-target']).split('.').at(-1);
    const person = sessions.ofToken('cognito_token', body.Logins?.[cloudConfig.cognito.developerProvider])?.person;
    if (!person) throw refuse('NotAuthorizedException');
    if (operation === 'GetId') return { body: { IdentityId: person.identityId } };
    if (body.IdentityId !== person.identityId) throw refuse('ResourceNotFoundException');
    const { accessKeyId: AccessKeyId, secretAccessKey: SecretKey, sessionToken, expiresAt } = storage.giveKeys(person);
    // The expiry goes out in whole seconds, rounded down from milliseconds: 1,500,999 becomes
    // 1,500.
    const Credentials = {
      AccessKeyId,
      SecretKey,
      SessionToken: sessionToken,
      Expiration: Math.floor(expiresAt / 1000),
    };
    return { body: { IdentityId: person.identityId, Credentials } };
  };

/** The storage itself. People can only write to their own folders. */
export const serveStorage =
  ({ storage }: Pick<Cloud, 'storage'>): Area =>
  async (request) => {
    const person = await storage.signerOf(request);
    // The fourth part of the address names the owner: in "a/b/c/42/photo.jpg" that is "42".
    const [, , , owner] = request.address.split('/');
    if (!person || owner !== person.accountId) throw refuse('AccessDenied', 403);
    storage.files.set(request.address, String(request.body));
    return { body: '' };
  };
