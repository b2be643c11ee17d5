import { useMemo } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { zoneRoomsOf } from './model/zoneRooms';
import { airToWaterSlice } from './state/airToWaterSlice';
import { getMeasuredZones } from './state/getConfiguration';

/**
 * The zones and rooms of the active heat pump. `wanted` is the number of a room for `currentRoom`, or of a zone for
 * `AllRoomZone`.
 */
export function useAtwZoneRooms(wanted?: string | number) {
  const attributes = useAppSelector(getMappedAttributes);
  const zones = useAppSelector(airToWaterSlice.selectors.getZones);
  const measured = useAppSelector(getMeasuredZones);
  return useMemo(() => zoneRoomsOf(attributes, zones, wanted, measured), [attributes, zones, wanted, measured]);
}
