import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { useSpoken } from '@/_shared/design-system/components/useSpoken';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { translate } from '@/app/core/translate';

/** Tells on a setting's own page what its row would tell: it was refused, or the appliance hasn't reported it. */
export function FailureNote({ state }: { state: SettingState | undefined }) {
  const text = state === 'failed' && translate('DS.SETTING.FAILED');
  useSpoken(text);
  return (
    text && (
      <Box accessibilityRole="alert">
        <InfoBoxStandalone type="error" description={text} />
      </Box>
    )
  );
}
