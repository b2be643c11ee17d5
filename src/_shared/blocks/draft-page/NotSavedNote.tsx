import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { utilsSlice } from '@/services/state/utilsSlice';
import { useIsOffline } from '../page-status/useIsOffline';

/** Says that a change hasn't reached the cloud, or that nobody knows whether it has. */
export function NotSavedNote({ onRetry }: { onRetry?: () => void }) {
  // Kept, as later requests may fail while the note is shown.
  const [isUnconfirmed] = useState(useAppSelector(utilsSlice.selectors.isAdditionUnconfirmed));
  const isOffline = useIsOffline();
  return (
    <Box accessibilityRole="alert">
      <InfoBoxStandalone
        type="error"
        title={translate(isUnconfirmed ? 'BLOCKS.DRAFT.UNCONFIRMED_TITLE' : 'BLOCKS.DRAFT.NOT_SAVED_TITLE')}
        description={translate(
          isUnconfirmed
            ? 'BLOCKS.DRAFT.UNCONFIRMED_DESCRIPTION'
            : isOffline
              ? 'BLOCKS.DRAFT.OFFLINE_DESCRIPTION'
              : 'BLOCKS.DRAFT.NOT_SAVED_DESCRIPTION',
        )}
        button={onRetry && { label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: onRetry }}
      />
    </Box>
  );
}
