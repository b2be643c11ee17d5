import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { usePushesPage } from '@/_shared/design-system/components/taps/usePushesPage';
import { translate } from '@/app/core/translate';
import { StaleWhileOffline } from '../../components/StaleWhileOffline';
import { useReach } from '../../components/useReach';
import { canDrive } from '../../model/reach';

/** Shows why the active heat pump can't be controlled now, or that the data may be outdated. */
export function ReachNotice() {
  const reach = useReach();
  const isReachable = canDrive(reach);
  usePushesPage(isReachable ? undefined : reach);
  if (isReachable) return <StaleWhileOffline />;
  return (
    <InfoBoxStandalone
      type="warning"
      title={translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`)}
      description={translate(`APPLIANCE_DASHBOARD.${reach}_DESCRIPTION`)}
    />
  );
}
