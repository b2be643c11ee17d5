/*
 * Takes back a request to join through the same thunk that leaves a group, addressed by the
 * request's userGroupId, and then loads the group again. Only a failure gets a toast.
 */
import { useState } from 'react';
import { useThunkAppDispatch } from '@/app/core/hooks';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import type { OwnRequest } from './model/familyRows';
import { leaveTheGroup, retrieveMyGroupInfo } from './multiAccountThunks';
import { useOutcomeToast } from './useOutcomeToast';

/** Withdraws the person's request to join a family. */
export function useWithdrawal() {
  const dispatch = useThunkAppDispatch();
  const tell = useOutcomeToast();
  const [isWithdrawing, setIsWithdrawing] = useState(false);

  const withdraw = async ({ userGroupId }: OwnRequest) => {
    setIsWithdrawing(true);
    const { problem } = await dispatch(leaveTheGroup({ userGroupId }));
    if (problem) tell(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG);
    // Awaited so that the flag stays up until the reload has ended, whether or not the withdrawal
    // succeeded.
    await dispatch(retrieveMyGroupInfo());
    setIsWithdrawing(false);
  };
  return { withdraw, isWithdrawing };
}
