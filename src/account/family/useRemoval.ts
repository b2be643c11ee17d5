import { useState } from 'react';
import { useThunkAppDispatch } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { leaveTheGroup, removeUserFromGroup, retrieveMyGroupInfo } from './multiAccountThunks';
import { useOutcomeToast } from './useOutcomeToast';

const { REMOVE_USER_FROM_GROUP_SUCCESS, REMOVE_USER_FROM_GROUP_ERROR } = NotificationIds.MULTIACCOUNT_ID;

interface Leaving {
  userGroupId: string;
  name: string;
  isCurrentUser?: boolean;
  /** The next owner, when the owner leaves. */
  newOwnerId?: string;
}

/** Removes a member from the family, or the person themselves, and shows the result. */
export function useRemoval() {
  const dispatch = useThunkAppDispatch();
  const tell = useOutcomeToast();
  const [isRemoving, setIsRemoving] = useState(false);

  const remove = async ({ userGroupId, name, isCurrentUser, newOwnerId }: Leaving): Promise<boolean> => {
    setIsRemoving(true);
    const { problem } = await dispatch(
      isCurrentUser ? leaveTheGroup({ userGroupId, newOwnerId }) : removeUserFromGroup(userGroupId),
    );
    setIsRemoving(false);
    if (problem) tell(REMOVE_USER_FROM_GROUP_ERROR);
    else tell(REMOVE_USER_FROM_GROUP_SUCCESS, isCurrentUser ? undefined : name);
    // The members may have changed, even after a failure.
    void dispatch(retrieveMyGroupInfo());
    dispatch(appliancesSlice.actions.retrieveInitialAppliances());
    return !problem;
  };
  return { remove, isRemoving };
}
