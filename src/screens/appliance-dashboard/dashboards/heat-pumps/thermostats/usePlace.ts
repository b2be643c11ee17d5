import { useAppSelector } from '@/app/core/hooks';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { ZoneKey } from '@/services/model/records/heatPump';
import { getTitle } from '../model/getTitle';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { getRoomModeFromAtwModes } from './model/getRoomModeFromAtwModes';

/** The place whose temperature is set: a room with a thermostat, or without `id` the whole zone. */
export function usePlace(idZone: string, id?: string) {
  const zone = useAppSelector(airToWaterSlice.selectors.getZones)?.[`zone${idZone}` as ZoneKey];
  const room = zone?.rooms.find((known) => String(known.id) === id);
  return {
    /** As in the parameters' names. */
    place: id === undefined ? (`Z${Number(idZone)}` as const) : (`TempCon${Number(id)}` as const),
    zone,
    room,
    /** Undefined until the zones are loaded. */
    title: id === undefined ? zone?.zoneName : getTitle(room?.roomName, id),
  };
}

/** Whether the active heat pump currently heats or cools its rooms. */
export const useRoomMode = () =>
  useFromAppliance((pump) => {
    const { workingMode, machMode } = pump?.lastShadow?.parameters ?? {};
    return getRoomModeFromAtwModes(workingMode?.parNewVal, machMode?.parNewVal, machMode?.parOldVal);
  });
