import type { SharingGroup, SharingInvitation } from '@/account/model/SharingGroup';
import { endpoints, type Body } from './endpoint';
import { get, post, put, remove, type Done } from './rows';

/** What one can say to an invitation, or to somebody who wants to join. */
type RequestStatus = 'ACCEPTED' | 'CONFIRMED' | 'DECLINED' | 'REJECTED' | 'DELETE';

/** Family sharing. A refused answer to an invitation carries `error` with a `code`. */
export const sharingEndpoints = endpoints({
  retrieveMultiAccountMyGroupInfo: get<() => Body<SharingGroup>>('group'),
  createInvitation: post<() => Body<SharingInvitation>>('invitation'),
  retrieveInvitation: get<(code: string) => Body<SharingInvitation>>('invitation/:code'),
  updateInvitation:
    put<(answer: { code: string; status: RequestStatus }) => Body<SharingInvitation>>('invitation/:code'),
  removeUserFromGroup: remove<(userGroupId: string) => Done>('group/users/:userGroupId'),
  /** An owner who leaves names the next one. */
  leaveTheGroup: post<(next?: { newOwnerId: string }) => Done>('group/leave'),
});
