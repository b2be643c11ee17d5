import { useBackOnline } from '@/_shared/blocks/page-status/useBackOnline';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { translate } from '@/app/core/translate';

/** A note that the data shown may be outdated, as the last request has failed. Repeats it when the network is back. */
export function MayBeOldNote({ onRetry }: { onRetry: () => void }) {
  useBackOnline(onRetry);
  return (
    <InfoBoxStandalone
      type="warning"
      description={translate('REF.INVENTORY.MAY_BE_OLD')}
      button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: onRetry }}
    />
  );
}
