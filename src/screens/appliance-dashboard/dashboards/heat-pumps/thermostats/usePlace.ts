import { useAppSelector } from '@/app/core/hooks';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { ZoneKey } from '@/services/model/records/heatPump';
import { getTitle } from '../model/getTitle';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { getRoomModeFromAtwModes } from './model/getRoomModeFromAtwModes';

/** Where a temperature is set: a room with its thermostat, or the whole zone where no thermostat is named. */
export function usePlace(idZone: string, id?: string) {
  const zone = useAppSelector(airToWaterSlice.selectors.getZones)?.[`zone${idZone}` as ZoneKey];
  const room = zone?.rooms.find((known) => known.id === id);
  return {
    /** As in the names of its values. */
    place: id === undefined ? (`Z${Number(idZone)}` as const) : (`TempCon${Number(id)}` as const),
    zone,
    room,
    /** Nothing until the zones have come. */
    title: id === undefined ? zone?.zoneName : getTitle(room?.roomName, id),
  };
}

/** Whether the open heat pump warms or cools its rooms. */
export const useRoomMode = () =>
  useFromAppliance((pump) => {
    const { workingMode, machMode } = pump?.lastShadow?.parameters ?? {};
    return getRoomModeFromAtwModes(workingMode?.parNewVal, machMode?.parNewVal, machMode?.parOldVal);
  });
