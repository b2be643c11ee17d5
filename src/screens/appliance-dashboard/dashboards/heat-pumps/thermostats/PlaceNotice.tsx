import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { usePushesPage } from '@/_shared/design-system/components/taps/usePushesPage';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';
import { ReachNotice } from '../ReachNotice';
import { useModesInForce } from '../useModesInForce';

interface PlaceNoticeProps {
  thermostat?: string;
}

/** If there are several reasons, only the first one is shown. */
function Hindrance({ thermostat }: PlaceNoticeProps) {
  const pump = useSetting('onOffStatus');
  const isThermostatOff = useParameter(`onOffStatusTempCon${Number(thermostat)}`) === '0';
  const { onGoingHolidayMode } = useModesInForce();
  const isOff = pump.value !== '1';
  const hindrance =
    (isOff && 'PUMP_OFF') || (isThermostatOff && 'THERMOSTAT_OFF') || (onGoingHolidayMode && 'HOLIDAY') || undefined;
  usePushesPage(hindrance);
  if (!hindrance) return null;
  return (
    <InfoBoxStandalone
      title={isOff ? translate('ATW.DASHBOARD.OFF_TITLE') : undefined}
      description={translate(`ATW.THERMOSTAT_TEMP_SEL.${hindrance}`)}
      button={isOff ? { label: translate('ATW.DASHBOARD.TURN_ON'), onPress: () => pump.choose(1) } : undefined}
    />
  );
}

/** Explains why a place doesn't reach its target temperature. */
export function PlaceNotice(props: PlaceNoticeProps) {
  const isReachable = canDrive(useReach());
  return (
    <>
      <ReachNotice />
      {isReachable && <Hindrance {...props} />}
    </>
  );
}
