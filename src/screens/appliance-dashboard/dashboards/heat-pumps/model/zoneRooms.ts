import type { Zone, ZoneKey, Zones } from '@/services/model/records/heatPump';
import { ZoneType } from './configuration';

type Attributes = Readonly<Record<string, string | undefined>>;

/** The zones that are there. A service may also name the others, or leave out a list of rooms. */
export const presentZones = (zones: { readonly [Key in ZoneKey]?: Partial<Zone> | null }): Zones =>
  Object.fromEntries(
    Object.entries(zones).flatMap(([key, zone]) => (zone ? [[key, { ...zone, rooms: zone.rooms ?? [] }]] : [])),
  );

const ownControllers: readonly (string | undefined)[] = [ZoneType.ROOM_CONTROLLER, ZoneType.THIRD_PARTY];

/** Whether a zone is driven as a whole: by its type or, if that isn't known, because it has no rooms. */
export const isDrivenAsOne = (type: string | undefined, { rooms }: Pick<Zone, 'rooms'>) =>
  type === ZoneType.MAIN_CONTROLLER || (rooms.length === 0 && !ownControllers.includes(type));

/** If there are no rooms, zones with a main controller are shown as a whole. */
export function zoneRoomsOf(attributes: Attributes, zones?: Zones, wanted?: string | number) {
  const hasMainController = [attributes.zone1Type, attributes.zone2Type].includes(ZoneType.MAIN_CONTROLLER);
  const zonesArray =
    zones &&
    Object.entries(zones)
      .filter(
        ([key, zone]) => hasMainController || zone.rooms.length > 0 || isDrivenAsOne(attributes[`${key}Type`], zone),
      )
      .map(([, zone]) => zone);
  const rooms = zonesArray?.flatMap((zone) => zone.rooms) ?? [];
  return {
    zones,
    zonesArray,
    rooms,
    currentRoom: rooms.find(({ id }) => String(id) === String(wanted)),
    AllRoomZone: zones?.[`zone${wanted}` as ZoneKey]?.rooms,
  };
}
