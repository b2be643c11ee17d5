/*
 * Sends the decision about a request to join, tells the outcome in a toast and loads the group
 * again, strictly one after the other. The flag it returns covers the whole span, so a caller can
 * hold back a second press until the list is up to date.
 */
import { useState } from 'react';
import { useThunkAppDispatch } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import type { FamilyPerson } from './model/familyRows';
import { answerRequest, retrieveMyGroupInfo } from './multiAccountThunks';
import { useOutcomeToast } from './useOutcomeToast';

const ids = NotificationIds.MULTIACCOUNT_ID;

/** Accepts or rejects a person who wants to join, and shows the result. */
export function useAnswerRequest() {
  const dispatch = useThunkAppDispatch();
  const tell = useOutcomeToast();
  const [isAnswering, setIsAnswering] = useState(false);

  const answer = async ({ userGroupId, name }: FamilyPerson, isAccepted: boolean) => {
    setIsAnswering(true);
    // A failure arrives as `problem` in the result, and the steps below depend on it.
    const { problem } = await dispatch(answerRequest({ userGroupId, status: isAccepted ? 'CONFIRMED' : 'REJECTED' }));
    if (problem) tell(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG);
    else tell(isAccepted ? ids.INVITATION_REQUEST_CONFIRMED : ids.INVITATION_REQUEST_REJECTED, name);
    // This runs after a failure too, so that the rows follow what the cloud holds now.
    await dispatch(retrieveMyGroupInfo());
    setIsAnswering(false);
    // The new member's appliances have to be loaded.
    if (isAccepted && !problem) dispatch(appliancesSlice.actions.retrieveInitialAppliances());
  };
  return { answer, isAnswering };
}
