/*
 * Tells why a room or the water stays off its target. PlaceNotice puts the notice about reach
 * first and adds Hindrance only if the appliance can be driven, since that one may offer a button
 * that switches the pump on. Hindrance works out its reason from the pump's parameters and the
 * modes in force.
 */
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { usePushesPage } from '@/_shared/design-system/components/taps/usePushesPage';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';
import { caresFor, modeOf } from '../model/heatPumpModes';
import { ReachNotice } from '../ReachNotice';
import { useModesInForce } from '../useModesInForce';

interface PlaceNoticeProps {
  place?: 'room' | 'Dhw';
  thermostat?: string;
}

/** Why a room or the water doesn't reach its target. If there are several reasons, only the first one is shown. */
export function Hindrance({ place = 'room', thermostat }: PlaceNoticeProps) {
  const pump = useSetting('onOffStatus');
  // Only a reported '0' counts as off, so an unknown thermostat is no hindrance. For the pump it's
  // the other way round: anything but '1' is off.
  const isThermostatOff = useParameter(`onOffStatusTempCon${Number(thermostat)}`) === '0';
  const mode = modeOf(useParameter('machMode'));
  const leftOut = mode && !caresFor(place, mode.machMode) && (place === 'Dhw' ? 'NOT_WATER' : 'NOT_ROOMS');
  const { onGoingHolidayMode } = useModesInForce();
  const isOff = pump.value !== '1';
  // The order decides what is shown: a pump that is off during a holiday gives PUMP_OFF, and
  // HOLIDAY only appears once it runs.
  const hindrance =
    (isOff && 'PUMP_OFF') ||
    (isThermostatOff && 'THERMOSTAT_OFF') ||
    leftOut ||
    (onGoingHolidayMode && 'HOLIDAY') ||
    undefined;
  // Called before the early return, as hooks have to run on every render.
  usePushesPage(hindrance);
  if (!hindrance) return null;
  // The mode's title only goes with the reason that the mode leaves this place out. THERMOSTAT_OFF
  // and HOLIDAY have no title.
  const title = isOff ? 'ATW.DASHBOARD.OFF_TITLE' : hindrance === leftOut && mode?.title;
  return (
    <InfoBoxStandalone
      title={title ? translate(title) : undefined}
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
