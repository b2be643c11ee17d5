/*
 * Answers the demo's requests for the home and for an appliance's dashboard. Both answers gather
 * many modules in one object, mostly by asking the demo answers of other services, so that the
 * combined response agrees with what those services say on their own. The home is always complete,
 * while a dashboard is cut down to the modules that the request names.
 */
import { appliancesDemoAnswers } from '@/appliances/AppliancesDemoAnswers';
import { demoGroup } from '@/appliances/demo/demoGroups';
import { configurationsOf } from '@/appliances/catalogue/configurationsOf';
import { washingMachines } from '@/appliances/catalogue/families/washers';
import { demoAppliances } from '@/appliances/demo/demoAppliances';
import { demoPins } from '@/appliances/demo/demoPins';
import type { DemoAnswers } from '../model/endpoint';
import { succeeded, type DashboardModule } from '../model/modules';
import type { unifiedApiEndpoints } from '../model/unifiedApiEndpoints';
import { demoZones } from './demoZones';
import { homeModules } from './homeModules';
import { notificationsDemoAnswers } from './NotificationsDemoAnswers';
import { utilityDemoAnswers } from './UtilityDemoAnswers';
import { wineCellarDemoAnswers } from './WineCellarDemoAnswers';
import { countBottles } from '../model/records/countBottles';

const EVERY_DAY = ['0', '1', '2', '3', '4', '5', '6'];
/**
 * Builds one scheduled program of a water heater. The start is split into numbers, so '15:02'
 * gives hours 15 and minutes 2. A program that runs just once is the one kind that starts out
 * inactive.
 */
const waterHeater = (
  id: number,
  program: string,
  temperature: number,
  start: string,
  days: string[],
  repeats: string,
) => {
  const [hours, minutes] = start.split(':').map(Number);
  const frequency = `WH.SCHEDULE_PROGRAM.${repeats}`;
  return {
    id,
    type: 'WH',
    programName: `PROGRAMS.WH.${program}`,
    temperature,
    hours,
    minutes,
    days,
    frequency,
    frequencyName: frequency,
    active: repeats !== 'ONCE',
  };
};

/** An object with the indexes as keys, like the service's response. */
const demoWhScheduledProgramsMock = {
  0: waterHeater(0, 'ECO', 76, '15:02', EVERY_DAY, 'EVERYDAY'),
  1: waterHeater(1, 'MAX', 90, '06:20', ['2', '4'], 'CUSTOM_WEEK'),
  2: waterHeater(2, 'MAX', 70, '20:30', ['1'], 'ONCE'),
};

/**
 * Demo answers are optional and typed loosely, so a missing answer gives undefined here instead of
 * an error.
 */
const payloadOf = (answer: unknown) => (answer as { payload?: unknown } | undefined)?.payload;

/**
 * Builds the values of all modules on each call, before `retrieveDashboard` picks some. The
 * group's last command must therefore have a payload even if nobody asks for that module, because
 * its `history` is read without a check.
 */
const dashboardModules = (macAddress: string, applianceType?: string): { [Name in DashboardModule]?: unknown } => ({
  adaptiveGoodNight: { enabled: false, timeRange: { eveningTime: '22:00', morningTime: '07:00' } },
  airToWaterConfiguration: { payload: { data: demoZones(macAddress) } },
  airConditionerGroupSchedule: { scheduledGroupPrograms: [], scheduledGroupProgramEnd: [] },
  airConditionerSchedule: { scheduledPrograms: [], scheduledProgramsMaintenance: [] },
  favourite: payloadOf(appliancesDemoAnswers.retrieveFavoriteCommands?.({ macAddress })),
  lastCommandsGroups: {
    lastCommand: (payloadOf(appliancesDemoAnswers.retrieveLastCommandGroupAppliance?.(macAddress)) as { history: [] })
      .history,
    appliances: demoGroup.appliances.map((member) => ({ PK: `appliance#${member}`, status: 'ACTIVE' })),
  },
  programListRules: { Items: [] },
  schedule: applianceType === 'WH' ? demoWhScheduledProgramsMock : {},
});

/**
 * Worked out once, when the module loads; the bottles are counted anew for each home request.
 */
const cellars = demoAppliances
  .filter(({ model }) => model.record.applianceTypeName === 'WC')
  .map(({ macAddress }) => macAddress);
/**
 * The demo's wine list ignores the address, so each cellar shows the same count.
 */
const bottlesIn = (macAddress: string) => countBottles(wineCellarDemoAnswers.getMyWines?.({ macAddress })?.payload);

export const unifiedApiDemoAnswers: DemoAnswers<typeof unifiedApiEndpoints> = {
  // `homeModules` is spread first, so the keys below win over any of the same name.
  retrieveHome: () =>
    succeeded({
      ...homeModules,
      pinnedAppliances: demoPins,
      applianceConfiguration: configurationsOf([...demoAppliances.map(({ model }) => model), washingMachines.vokra317]),
      wineBottlesCount: {
        counts: Object.fromEntries(cellars.map((macAddress) => [macAddress, bottlesIn(macAddress)])),
      },
      pets: utilityDemoAnswers.retrievePetData?.(),
      petTasks: notificationsDemoAnswers.retrieveUpcomingPetTasks?.()?.payload,
      petTasksHistory: notificationsDemoAnswers.retrievePetTasksHistory?.()?.payload,
    }),
  // A requested module without a demo value is left out of the response; it causes no error.
  retrieveDashboard({ macAddress, applianceType, modules }) {
    const known = Object.entries(dashboardModules(macAddress, applianceType));
    return succeeded(Object.fromEntries(known.filter(([name]) => modules.includes(name as DashboardModule))));
  },
};
