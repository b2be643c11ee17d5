import type { RequestStatus } from '@/account/family/model/sharingStatuses';
import type { SharingGroup, SharingInvitation } from '@/account/model/SharingGroup';
import { endpoints, type Body } from './endpoint';
import { get, post, put, remove, type Done } from './rows';
import { isRecord, something } from './shape';

/** Pages read the group after each of these, but an earlier answer may come last. */
const groupChange = { drops: 'group' };

/** Family sharing. The body of an error contains `error` with a `code`. */
export const sharingEndpoints = endpoints({
  /** Without users for who has invited nobody yet, or has left. */
  retrieveMultiAccountMyGroupInfo: get<() => Body<SharingGroup>>('group', { holds: { payload: { users: [{}] } } }),
  createInvitation: post<() => Body<SharingInvitation>>('invitation', groupChange),
  retrieveInvitation: get<(code: string) => Body<SharingInvitation>>('invitation/:code', {
    holds: { payload: (invitation) => isRecord(invitation) && something(invitation) },
  }),
  updateInvitation: put<(answer: { code: string; status: RequestStatus }) => Body<SharingInvitation>>(
    'invitation/:code',
    groupChange,
  ),
  /** The owner's decision on a person who has accepted an invitation. */
  answerRequest: put<(answer: { userGroupId: string; status: RequestStatus }) => Done>(
    'group/users/:userGroupId',
    groupChange,
  ),
  removeUserFromGroup: remove<(userGroupId: string) => Done>('group/users/:userGroupId', groupChange),
  /** An owner has to name the next owner. A person whose request is pending withdraws it. */
  leaveTheGroup: post<(leaving: { userGroupId: string; newOwnerId?: string }) => Done>('group/leave', groupChange),
});
