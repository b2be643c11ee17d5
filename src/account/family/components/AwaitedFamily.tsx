/*
 * Tells somebody that the owner's answer is still due and lets them withdraw their request.
 * Withdrawing uses the same thunk as leaving a family, with the id from the request, and then
 * loads the group again.
 */
import { useState } from 'react';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { useThunkAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import type { OwnRequest } from '../model/familyRows';
import { leaveTheGroup, retrieveMyGroupInfo } from '../multiAccountThunks';
import { useOutcomeToast } from '../useOutcomeToast';

/** The person has accepted an invitation, and its family's owner hasn't answered yet. */
export function AwaitedFamily({ request }: { request: OwnRequest }) {
  const dispatch = useThunkAppDispatch();
  const tell = useOutcomeToast();
  const [isWithdrawing, setIsWithdrawing] = useState(false);

  // The button stays in its loading state until the group has been loaded too, not just until the
  // withdrawal is answered.
  async function withdraw() {
    setIsWithdrawing(true);
    const { problem } = await dispatch(leaveTheGroup({ userGroupId: request.userGroupId }));
    if (problem) tell(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG);
    // Also runs after a problem, so the page follows the cloud's current state, for instance when
    // the request no longer exists.
    await dispatch(retrieveMyGroupInfo());
    setIsWithdrawing(false);
  }
  return (
    <EmptyState
      illustrationName="MAIL"
      title={translate('MULTI_ACCOUNT.WAITING_TITLE')}
      description={translate('MULTI_ACCOUNT.WAITING_DESCRIPTION', { name: request.ownerName })}
      button={{
        variant: 'outlined',
        label: translate('MULTI_ACCOUNT.WITHDRAW'),
        isLoading: isWithdrawing,
        onPress: () => void withdraw(),
      }}
    />
  );
}
