import type { ZoneKey, Zones } from '@/services/model/records/heatPump';
import { ZoneType } from './configuration';

type Attributes = Readonly<Record<string, string | undefined>>;

/** If there are no rooms, zones with a main controller are shown as a whole. */
export function zoneRoomsOf({ zone1Type, zone2Type }: Attributes, zones?: Zones, wanted?: string | number) {
  const hasMainController = [zone1Type, zone2Type].includes(ZoneType.MAIN_CONTROLLER);
  const zonesArray =
    zones && Object.values(zones).filter((zone) => zone !== undefined && (hasMainController || zone.rooms.length > 0));
  const rooms = zonesArray?.flatMap((zone) => zone.rooms) ?? [];
  return {
    zones,
    zonesArray,
    rooms,
    currentRoom: rooms.find(({ id }) => String(id) === String(wanted)),
    AllRoomZone: zones?.[`zone${wanted}` as ZoneKey]?.rooms,
  };
}
