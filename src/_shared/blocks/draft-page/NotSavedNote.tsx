import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { translate } from '@/app/core/translate';

/** Says that a change hasn't reached the cloud. */
export const NotSavedNote = () => (
  <Box accessibilityRole="alert">
    <InfoBoxStandalone
      type="error"
      title={translate('BLOCKS.DRAFT.NOT_SAVED_TITLE')}
      description={translate('BLOCKS.DRAFT.NOT_SAVED_DESCRIPTION')}
    />
  </Box>
);
