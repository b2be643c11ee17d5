import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { Spoken } from '@/app/core/Spoken';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { translate } from '@/app/core/translate';

/** Tells on a setting's own page what its row would tell: it was refused, or the appliance hasn't reported it. */
export function FailureNote({ state }: { state: SettingState | undefined }) {
  const isOffline = useIsOffline();
  if (state !== 'failed') return null;
  const text = translate(isOffline ? 'DS.PAGE.OFFLINE_DESCRIPTION' : 'DS.SETTING.FAILED');
  return (
    <Spoken text={text}>
      <InfoBoxStandalone type="error" description={text} />
    </Spoken>
  );
}
