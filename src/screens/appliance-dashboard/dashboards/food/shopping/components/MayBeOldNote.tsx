import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { translate } from '@/app/core/translate';

/** Above what is known from before, when it couldn't be read anew. */
export const MayBeOldNote = ({ onRetry }: { onRetry: () => void }) => (
  <InfoBoxStandalone
    type="warning"
    description={translate('REF.INVENTORY.MAY_BE_OLD')}
    button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: onRetry }}
  />
);
