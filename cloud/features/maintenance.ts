/*
 * Counts the wear of appliances and sends notices when counters run out. Each appliance has one
 * Upkeep, created when first needed and kept in memory. Completed programs and a daily timer
 * advance the counters, and the names these return go to `remind`. Requests read the counters or
 * set them back, which sends no notice.
 */
import { appliancesEndpoints } from '@/appliances/model/appliancesEndpoints';
import { cronEndpoints } from '@/services/model/cronEndpoints';
import { notificationsEndpoints } from '@/services/model/notificationsEndpoints';
import { utilityEndpoints } from '@/services/model/utilityEndpoints';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';
import { counterRanOut } from '../notices/counterRanOut';
import { sendNotice } from '../notices/sendNotice';
import { checkUpDue } from '../upkeep/checkUpDue';
import { CHECK_UP } from '../upkeep/plans';
import { Upkeep } from '../upkeep/Upkeep';

const DONE = { payload: { resultCode: '0' } };
const DAY_MINUTES = 24 * 60;
const FIVE_WEEKS_MS = 35 * DAY_MINUTES * 60_000;

/** Counters are stored per appliance, so that the whole family sees the same. */
export const feature: Feature = (cloud) => {
  // Keyed by the appliance object, so an entry can go when the appliance itself is no longer used.
  const all = new WeakMap<HomeAppliance, Upkeep>();

  function upkeepOf(appliance: HomeAppliance) {
    const upkeep = all.get(appliance) ?? new Upkeep(appliance.record.applianceTypeName);
    all.set(appliance, upkeep);
    return upkeep;
  }

  // Without a person, as in the control below, the search isn't tied to anybody.
  function find(macAddress: unknown, person?: Person) {
    const appliance = cloud.homes.find(macAddress, person);
    if (!appliance) throw new Refusal(404, { message: 'No such appliance' });
    return appliance;
  }

  function reset(macAddress: unknown, person: Person, name: string, count = 0) {
    const upkeep = upkeepOf(find(macAddress, person));
    // Checked first, so that an unknown name is refused instead of being set.
    if (!upkeep.has(name)) throw new Refusal(404, { message: `No counter ${name}` });
    // What `set` returns is dropped here, while the control passes it on to `remind`.
    upkeep.set(name, count);
    return DONE;
  }

  function remind(appliance: HomeAppliance, counters: string[]) {
    for (const name of counters) {
      // The check-up has a notice of its own; all other counters share one.
      if (name === CHECK_UP) sendNotice(cloud, appliance, checkUpDue(appliance.macAddress), 'warnings');
      else counterRanOut(cloud, appliance, name);
    }
  }

  function countDay() {
    for (const appliance of cloud.homes.all()) remind(appliance, upkeepOf(appliance).countDay());
    // The clock runs a callback once per request here, so each day has to book the next. The first
    // count comes a day after the feature starts.
    cloud.clock.after(DAY_MINUTES, countDay);
  }
  cloud.clock.after(DAY_MINUTES, countDay);

  return {
    clients: [
      serve('commands', appliancesEndpoints, {
        retrieveApplianceMaintenance: ({ person, query }) => ({
          payload: upkeepOf(find(query.macAddress, person)).answer(query.unit),
        }),
        resetCounterDW: ({ person, body }) => reset(body.macAddress, person, body.counterType),
      }),
      serve('notifications', notificationsEndpoints, {
        clearFilterCleaningCount: ({ person, path }) => reset(path.macAddress, person, 'filterCleaning'),
      }),
      serve('schedule', cronEndpoints, {
        putAsCleanCoilDustReminder: ({ person, path }) => reset(path.macAddress, person, 'coilCleaning'),
        // The request doesn't name a unit, so it can't tell which filter of a laundry centre is meant.
        deleteFilterCleanComplete({ person, path }) {
          const appliance = find(path.macAddress, person);
          // An appliance with several units keeps its counts, yet the answer is the same.
          if (appliance.units.length === 1) upkeepOf(appliance).set('filterCleaning', 0);
          return DONE;
        },
      }),
      serve('commands', utilityEndpoints, {
        // Without a `counterValue` the default of `reset` applies and the counter goes to 0.
        resetCounterCleaningMaintenance: ({ person, path, body }) =>
          reset(path.macAddress, person, body.counterName, body.counterValue),
        startOVCleanClaimConfirmed: ({ person, body }) => reset(body.macAddress, person, body.counterName),
        setTabs({ person, path, body: { tabs } }) {
          // Text such as `5` in quotes is refused too, as are fractions; 0 is allowed.
          if (!Number.isInteger(tabs) || tabs < 0) throw new Refusal(400, { message: 'Tabs are a whole number' });
          upkeepOf(find(path.macAddress, person)).tabs = tabs;
          return { tabs };
        },
      }),
    ],

    furnishAppliance(appliance, { isLivedIn }) {
      // Appliances in other homes start with fresh counters.
      if (!isLivedIn) return;
      const upkeep = upkeepOf(appliance);
      upkeep.wear([0.45, 0.85, 0.2]);
      upkeep.lastCheckup = new Date(Date.now() - FIVE_WEEKS_MS).toISOString();
      if (appliance.record.applianceTypeName === 'DW') upkeep.tabs = 23;
    },

    listens: {
      cycleEnded(appliance, { programName = '' }, how) {
        // A program that ended in any other way changes no counter.
        if (how !== 'completed') return;
        const upkeep = upkeepOf(appliance);
        // Noted before the program is counted, so `countProgram` already finds the new date.
        if (programName.endsWith('CHECKUP')) upkeep.lastCheckup = new Date().toISOString();
        remind(appliance, upkeep.countProgram(programName));
      },
    },

    controls: {
      /** The body maps names of counters to their new values. */
      'POST appliances/:macAddress/counters'({ body }, { macAddress }) {
        const appliance = find(macAddress);
        const upkeep = upkeepOf(appliance);
        // All counters are set before the first notice goes out, because `flatMap` finishes
        // collecting the names first.
        remind(
          appliance,
          Object.entries(body).flatMap(([name, count]) => upkeep.set(name, Number(count))),
        );
        return upkeep.answer();
      },
    },
  };
};
