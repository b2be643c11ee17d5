/*
 * Summarises a room on a card: its measured temperature, its target and whether it is being heated
 * or cooled. The values are read from the appliance's parameters by the room's number, while the
 * name and category come from the room record. Off takes precedence over idle, and idle over the
 * colouring by temperature. Pressing the card opens the temperature screen for the room.
 */
import { Cards } from '@/_shared/design-system/components/cards/Cards';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { NO_VALUE, numberText, temperatureText } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { AtwWorkingMode } from '@/appliances/model/machineModes';
import type { Room } from '@/services/model/records/heatPump';
import { getTitle } from '../model/getTitle';
import { caresFor } from '../model/heatPumpModes';
import { roomIcon } from '../model/roomIcons';
import { temperatureState } from '../model/temperatureState';
import { useModesInForce } from '../useModesInForce';

interface ThermostatCardProps {
  idZone: string;
  room: Room;
}

/** A room's measured and target temperature. */
export function ThermostatCard({ idZone, room: { id, roomName, category } }: ThermostatCardProps) {
  const number = Number(id);
  const measured = useParameter(`tempTempCon${number}`);
  const wanted = useParameter(`tempSelTempCon${number}`);
  const isOff = useParameter(`onOffStatusTempCon${number}`) === '0';
  const workingMode = useParameter('workingMode');
  const { onGoingHolidayMode } = useModesInForce();
  // Idle also covers a working mode that hasn't been reported. The `machMode` hook has to stay in
  // the first operand: behind an `||` it would be skipped in some renders, which breaks React's
  // order of hooks.
  const isIdle =
    !caresFor('room', useParameter('machMode')) || workingMode === undefined || workingMode === AtwWorkingMode.STOP;

  // Without a target there is no status text. A holiday mode replaces the status below, even for a
  // room that is off.
  const status = isOff
    ? translate('GLOBALS.GENERAL.OFF')
    : wanted && translate('ATW.DASHBOARD.SET_TO', { temperature: temperatureText(wanted) });
  return (
    <Cards.ModeSummary
      isFullWidth
      title={getTitle(roomName, id)}
      description={onGoingHolidayMode ? translate('ATW.HOLIDAY_MODE.NAME') : status}
      largeDescription={!isOff && !isIdle && Number(measured) !== Number(wanted)}
      temperature={{
        label: isOff ? NO_VALUE : numberText(measured),
        unit: isOff || measured === undefined ? undefined : '°C',
        state: isOff || isIdle ? 'default' : temperatureState(workingMode, measured, wanted),
      }}
      icon={
        <Icon.State name={roomIcon(category)} variant={(isOff && 'disabled') || (isIdle && 'default') || 'active'} />
      }
      onPress={() => NavigationService.navigate(Screen.ThermostatTempSelection, { idZone, id: String(id) })}
    />
  );
}
