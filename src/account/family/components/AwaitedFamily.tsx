import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { translate } from '@/app/core/translate';
import type { OwnRequest } from '../model/familyRows';
import { useWithdrawal } from '../useWithdrawal';

/** The person has accepted an invitation, and its family's owner hasn't answered yet. */
export function AwaitedFamily({ request }: { request: OwnRequest }) {
  const { withdraw, isWithdrawing } = useWithdrawal();
  return (
    <EmptyState
      illustrationName="MAIL"
      title={translate('MULTI_ACCOUNT.WAITING_TITLE')}
      description={translate('MULTI_ACCOUNT.WAITING_DESCRIPTION', { name: request.ownerName })}
      button={{
        variant: 'outlined',
        label: translate('MULTI_ACCOUNT.WITHDRAW'),
        isLoading: isWithdrawing,
        onPress: () => void withdraw(request),
      }}
    />
  );
}
