import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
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
  if (pump.value !== '1')
    return (
      <InfoBoxStandalone
        title={translate('ATW.DASHBOARD.OFF_TITLE')}
        description={translate('ATW.THERMOSTAT_TEMP_SEL.PUMP_OFF')}
        button={{ label: translate('ATW.DASHBOARD.TURN_ON'), onPress: () => pump.choose(1) }}
      />
    );
  if (isThermostatOff) return <InfoBoxStandalone description={translate('ATW.THERMOSTAT_TEMP_SEL.THERMOSTAT_OFF')} />;
  return onGoingHolidayMode && <InfoBoxStandalone description={translate('ATW.THERMOSTAT_TEMP_SEL.HOLIDAY')} />;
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
