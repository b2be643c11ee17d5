import type { DemoAnswers } from '../model/endpoint';
import { succeeded, type DashboardModule } from '../model/modules';
import type { unifiedApiEndpoints } from '../model/unifiedApiEndpoints';
import { demoRecipeHistoryMock, demoRecipesOf } from './demoRecipes';
import { homeModules } from './homeModules';
import { notificationsDemoAnswers } from './NotificationsDemoAnswers';
import { utilityDemoAnswers } from './UtilityDemoAnswers';

const EVERY_DAY = ['1', '2', '3', '4', '5', '6', '7'];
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

/** By their places, as the service lists them. */
const demoWhScheduledProgramsMock = {
  0: waterHeater(0, 'ECO', 76, '15:02', EVERY_DAY, 'EVERYDAY'),
  1: waterHeater(1, 'MAX', 90, '06:20', ['2', '4'], 'CUSTOM_WEEK'),
  2: waterHeater(2, 'MAX', 70, '20:30', ['1'], 'ONCE'),
};

const dashboardModules = (applianceType?: string): { [Name in DashboardModule]?: unknown } => ({
  adaptiveGoodNight: { enabled: false, timeRange: { eveningTime: '22:00', morningTime: '07:00' } },
  airToWaterConfiguration: {
    payload: {
      data: {
        zone1: {
          id: '1',
          zoneName: 'Ground floor',
          rooms: [{ id: '1', roomName: 'Living room', category: 'LIVING_ROOM' }],
        },
        zone2: { id: '2', zoneName: 'First floor', rooms: [{ id: '2', roomName: 'Bedroom', category: 'BEDROOM' }] },
      },
    },
  },
  favoriteRecipes: { recipes: demoRecipesOf(applianceType).slice(0, 1) },
  programListRules: { Items: [] },
  recipeHistory: demoRecipeHistoryMock,
  recipes: { recipes: demoRecipesOf(applianceType) },
  schedule: applianceType === 'WH' ? demoWhScheduledProgramsMock : {},
  userRecipes: { recipesWithSeriesVersion: [] },
});

export const unifiedApiDemoAnswers: DemoAnswers<typeof unifiedApiEndpoints> = {
  retrieveHome: () =>
    succeeded({
      ...homeModules,
      pets: utilityDemoAnswers.retrievePetData?.(),
      petTasks: notificationsDemoAnswers.retrieveUpcomingPetTasks?.()?.payload,
      petTasksHistory: notificationsDemoAnswers.retrievePetTasksHistory?.()?.payload,
    }),
  retrieveDashboard({ applianceType, modules }) {
    const known = Object.entries(dashboardModules(applianceType));
    return succeeded(Object.fromEntries(known.filter(([name]) => modules.includes(name as DashboardModule))));
  },
};
