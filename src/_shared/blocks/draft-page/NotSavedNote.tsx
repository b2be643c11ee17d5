import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { translate } from '@/app/core/translate';
import { useIsOffline } from '../page-status/useIsOffline';

interface NotSavedNoteProps {
  /** Nobody knows whether the change was saved. */
  isUnconfirmed?: boolean;
  onRetry?: () => void;
}

/** Says that a change hasn't reached the cloud, or that nobody knows whether it has. */
export function NotSavedNote({ isUnconfirmed = false, onRetry }: NotSavedNoteProps) {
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
