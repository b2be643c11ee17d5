import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { translate } from '@/app/core/translate';

/** Tells on a setting's own page what its row would tell: it was refused, or the appliance hasn't reported it. */
export const FailureNote = ({ state }: { state: SettingState | undefined }) =>
  state === 'failed' && (
    <Box accessibilityRole="alert">
      <InfoBoxStandalone type="error" description={translate('DS.SETTING.FAILED')} />
    </Box>
  );
