/*
 * Turns the cycles of robot vacuums into cleaning reports and serves them page by page. The
 * battery level is remembered at the start; a change to a resting mode ends the cycle, and the end
 * compares the levels to build the report. Reports are stored separately for each person who
 * shares the robot.
 */
import { RVCMachModes } from '@/appliances/model/phases/homePhases';
import { pageOfReports, sampleCleanings } from '@/services/clients/sampleCleanings';
import type { Cleaning } from '@/services/model/records/cleaningReports';
import { robotEndpoints } from '@/services/model/robotEndpoints';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Activity, HomeAppliance } from '../appliances/HomeAppliance';
import type { Feature } from '../Feature';

const { STANDBY, CHARGING, CLEAN_FINISHED } = RVCMachModes;
/**
 * The type admits undefined so that a missing mode can be looked up directly; as it isn't in the
 * set, such an update ends nothing.
 */
const atRest = new Set<string | undefined>([STANDBY, CHARGING, CLEAN_FINISHED]);
/**
 * A cleaning that used 30 percent of the battery lasted 30 minutes and covered 30 × 1.2 = 36.
 */
const AREA_PER_MINUTE = 1.2;

const addressOf = (macAddress: string) => `robots/${macAddress}/cleanings`;
/**
 * Newest first, by comparing the start times as text. `toSorted` leaves the stored list in its own
 * order.
 */
const reportsOf = ({ records }: Person, macAddress = '') =>
  (records.list(addressOf(macAddress)) as Cleaning[]).toSorted((a, b) => b.startedAt.localeCompare(a.startedAt));

const handlers: Handlers<typeof robotEndpoints> = {
  retrieveHistoricalCleaningReports: ({ person, query: { macAddress, limit, lastEvaluatedKey } }) => ({
    payload: pageOfReports(reportsOf(person, macAddress), Number(limit), lastEvaluatedKey),
  }),
};

/** The simulated battery loses one percent a minute, so it also measures the duration. */
const batteryOf = ({ status }: HomeAppliance) => Number(status.batteryLevel);

/**
 * Minutes and area are at least 1, so a cleaning that was stopped at once still shows up as more
 * than nothing.
 */
const reportOf = (
  { programName = '', parameters = {}, activityStarted }: Activity,
  batteryUsed: number,
  isComplete: boolean,
): Cleaning => ({
  startedAt: activityStarted,
  minutes: Math.max(1, batteryUsed),
  area: Math.max(1, Math.round(batteryUsed * AREA_PER_MINUTE)),
  programName,
  parameters,
  isComplete,
});

/** Stores a report of each cleaning when the robot has stopped. */
export const feature: Feature = ({ homes }) => {
  // The activity object is the key, so the start and the end of a cycle must refer to the same
  // object. Entries vanish with their activity and need no cleanup.
  const batteryAtStart = new WeakMap<Activity, number>();
  return {
    clients: [serve('commands', robotEndpoints, handlers)],
    listens: {
      cycleStarted: (robot, activity) => void batteryAtStart.set(activity, batteryOf(robot)),
      statusChanged(robot, changes) {
        // Undefined when this update doesn't mention `machMode`, whatever mode the robot is in.
        const mode = changes.find(({ parName }) => parName === 'machMode')?.parNewVal;
        // `STANDBY` means that the cleaning was broken off, while `CHARGING` and `CLEAN_FINISHED`
        // count as completed.
        if (robot.record.applianceTypeName === 'RVC' && atRest.has(mode))
          robot.endCycle(robot.units[0]!, mode === STANDBY ? 'stopped' : 'completed');
      },
      cycleEnded(robot, activity, how) {
        // The start level is noted for appliances of every type, so the type has to be checked
        // here before a report is made.
        if (robot.record.applianceTypeName !== 'RVC') return;
        // Without a noted start level the difference isn't positive, and the report falls back to
        // the minimum of 1.
        const report = reportOf(activity, (batteryAtStart.get(activity) ?? 0) - batteryOf(robot), how === 'completed');
        for (const { records } of homes.peopleOf(robot)) records.add(addressOf(robot.macAddress), report);
      },
    },
    // Only robots in a lived-in home get a history of sample cleanings, at the same address as
    // real ones.
    furnishAppliance({ macAddress, record }, { person, isLivedIn }) {
      if (isLivedIn && record.applianceTypeName === 'RVC')
        person.records.addAll(addressOf(macAddress), sampleCleanings());
    },
  };
};
