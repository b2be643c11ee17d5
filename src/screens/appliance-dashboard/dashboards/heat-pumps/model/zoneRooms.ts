import type { Zone, ZoneKey, Zones } from '@/services/model/records/heatPump';
import { statedSetup, ZoneType, type MeasuredZones } from './configuration';

type Attributes = Readonly<Record<string, string | undefined>>;
type ZoneEntry = readonly [string, Zone];

/** The zones that are there. A service may also name the others, or leave out a list of rooms. */
export const presentZones = (zones: { readonly [Key in ZoneKey]?: Partial<Zone> | null }): Zones =>
  Object.fromEntries(
    Object.entries(zones).flatMap(([key, zone]) => (zone ? [[key, { ...zone, rooms: zone.rooms ?? [] }]] : [])),
  );

/** The types of zones whose rooms or controllers have targets of their own. The zone's target isn't in force there. */
export const ownControllers: readonly (string | undefined)[] = [ZoneType.ROOM_CONTROLLER, ZoneType.THIRD_PARTY];

/** Whether a zone is driven as a whole: by its type or, if that isn't known, because it has no rooms. */
export const isDrivenAsOne = (type: string | undefined, { rooms }: Pick<Zone, 'rooms'>) =>
  type === ZoneType.MAIN_CONTROLLER || (rooms.length === 0 && !ownControllers.includes(type));

/**
 * A service may also name a zone that isn't there: the set-up doesn't state it, it has neither a type nor rooms, and no
 * temperature is reported for it. If all are like that, they count.
 */
export function knownZones(named: readonly ZoneEntry[], attributes: Attributes, measured: MeasuredZones) {
  const stated = statedSetup(attributes.configSetup);
  const known = named.filter(
    ([key, { rooms }]) =>
      stated?.includes(key) || attributes[`${key}Type`] || rooms.length > 0 || measured[key as ZoneKey],
  );
  return known.length > 0 ? known : named;
}

/** If there are no rooms, zones with a main controller are shown as a whole. */
export function zoneRoomsOf(
  attributes: Attributes,
  zones?: Zones,
  wanted?: string | number,
  measured: MeasuredZones = {},
) {
  const hasMainController = [attributes.zone1Type, attributes.zone2Type].includes(ZoneType.MAIN_CONTROLLER);
  const named = Object.entries(zones ?? {});
  const driven = named.filter(([key, zone]) => zone.rooms.length > 0 || isDrivenAsOne(attributes[`${key}Type`], zone));
  const listed = hasMainController ? named : knownZones(driven, attributes, measured);
  const zonesArray = zones && listed.map(([, zone]) => zone);
  const rooms = zonesArray?.flatMap((zone) => zone.rooms) ?? [];
  return {
    zones,
    zonesArray,
    rooms,
    currentRoom: rooms.find(({ id }) => String(id) === String(wanted)),
    AllRoomZone: zones?.[`zone${wanted}` as ZoneKey]?.rooms,
  };
}
