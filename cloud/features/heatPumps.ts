/*
 * Keeps the schedules and zones of heat pumps in a person's records and reports the faults that a
 * pump's status contains. Furnishing writes sample zones first and derives sample schedules from
 * them. Later requests read the zones back through `zonesOf`, and renaming a zone or room writes
 * the whole set again under the same address.
 */
import { sampleErrorLog, sampleSchedules, sampleZones } from '@/services/clients/heatPumpSamples';
import { faultCatalogueOf } from '@/services/clients/faultCatalogues';
import { configEndpoints } from '@/services/model/configEndpoints';
import { cronEndpoints } from '@/services/model/cronEndpoints';
import type { HeatPumpError, HeatPumpSchedule, Room, Zone, Zones } from '@/services/model/records/heatPump';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Cloud } from '../Cloud';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';
import { HEAT_PUMPS, heatPumpSchedules, heatPumpSchedulesOf } from '../schedules/heatPumpPlans';

/**
 * Reading, renaming and furnishing all have to use this address to see the same zones.
 */
const zonesAddress = (macAddress: string) => `api/configuration/heat-pump/${macAddress}/zones`;

/** Schedules are only kept. That a tank follows one at a time is up to the app. */
const keepSchedule = ({ records }: Person, address: string, SK: string, schedule: HeatPumpSchedule) => ({
  payload: records.replace(`${address}/${SK}`, { ...schedule, id: SK, SK }),
});

const scheduleHandlers: Handlers<typeof cronEndpoints> = {
  getAirToWaterSchedule: ({ person, path }) => ({ scheduling: heatPumpSchedulesOf(person, path.macAddress) }),
  // A new schedule gets a random key, which is the last part of its address as well as its `id`
  // and `SK`.
  insertATWSchedule: ({ person, address, body }) => keepSchedule(person, address, crypto.randomUUID(), body),
  /** Updating a deleted schedule creates it again. */
  updateATWSchedule: ({ person, address, body }) => keepSchedule(person, address, body.SK || crypto.randomUUID(), body),
  // The key comes from the body, while the rest of the address is that of the request.
  deleteATWSchedule: ({ person, address, body }) => ({ payload: person.records.remove(`${address}/${body.SK}`) }),
};

/** Each fault that the pump reports has a bit. */
function faultsOf({ status, shadow }: HomeAppliance): HeatPumpError[] {
  // The status holds a hexadecimal number. Without one no fault is reported, and text that isn't a
  // number has the same effect, since NaN counts as 0 in `&`.
  const reported = Number.parseInt(status.errors ?? '0', 16);
  const known = Object.values(faultCatalogueOf({ applianceType: 'AW' })).flatMap((faults) => faults ?? []);
  // A status of `6` has bits 2 and 4 set, so it matches the codes `2` and `4` but not `1` or `8`.
  // The comparison is with 0 because `&` yields a negative number for the highest of 32 bits.
  return known
    .filter(({ errorCode }) => (reported & Number.parseInt(errorCode, 16)) !== 0)
    .map(({ errorCode, title }) => ({ errorCode, title, createdAt: shadow.errors?.lastUpdate ?? '' }));
}

/** Zone names are stored per person; the others who share the heat pump see the default names. */
const zonesOf = ({ homes }: Cloud, person: Person, macAddress: string) =>
  (person.records.read(zonesAddress(macAddress)) ?? sampleZones(homes.find(macAddress, person)?.status ?? {})) as Zones;

const configurationHandlers = (cloud: Cloud): Handlers<typeof configEndpoints> => {
  // Replaces one zone and leaves the others as they are. If the person had no stored zones, the
  // default ones are stored along with the change.
  function changeZone(person: Person, macAddress: string, zoneId: string, change: (zone: Zone) => Zone) {
    const zones = zonesOf(cloud, person, macAddress);
    // Zones are found by their `id`, not by their key in the set; the key is kept to put the
    // changed zone back in its place.
    const [key, zone] = Object.entries(zones).find(([, { id }]) => id === zoneId) ?? [];
    if (!key || !zone) throw new Refusal(404, { message: 'No such zone' });
    person.records.replace(zonesAddress(macAddress), { ...zones, [key]: change(zone) });
  }

  return {
    retrieveErrorLog({ person, path }) {
      const pump = cloud.homes.find(path.macAddress, person);
      const currentError = pump ? faultsOf(pump) : [];
      // Current faults come first, followed by the sample log, which is also given for a pump that
      // isn't found.
      return { currentError, errorLogs: [...currentError, ...(sampleErrorLog().errorLogs ?? [])] };
    },
    updateRoom({ person, path: { roomId = '' }, body: { macAddress, zone, roomName, category } }) {
      // Returns a copy for the matching room, so the known zone isn't altered in place.
      const rename = (room: Room) => (room.id === roomId ? { ...room, roomName, category } : room);
      changeZone(person, macAddress, zone, (known) => ({ ...known, rooms: known.rooms.map(rename) }));
      return { zone, roomId, roomName, category };
    },
    updateZone({ person, path: { zoneId = '' }, body: { macAddress, zoneName } }) {
      changeZone(person, macAddress, zoneId, (known) => ({ ...known, zoneName }));
      return { zoneId, zoneName };
    },
  };
};

export const feature: Feature = (cloud) => ({
  clients: [
    serve('schedule', cronEndpoints, scheduleHandlers),
    serve('endpoint', configEndpoints, configurationHandlers(cloud)),
  ],
  dashboardModules: {
    airToWaterConfiguration: ({ person, body }) => ({ payload: { data: zonesOf(cloud, person, body.macAddress) } }),
  },
  furnishAppliance({ macAddress, record, status }, { person, isLivedIn }) {
    if (!HEAT_PUMPS.includes(record.applianceTypeName)) return;
    const zones = sampleZones(status);
    person.records.replace(zonesAddress(macAddress), zones);
    // The zones are stored for every heat pump, schedules only where someone lives in.
    if (isLivedIn)
      for (const schedule of sampleSchedules(zones))
        keepSchedule(person, heatPumpSchedules(macAddress), crypto.randomUUID(), schedule);
  },
});
