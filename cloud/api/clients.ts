import { authEndpoints } from '@/account/model/authEndpoints';
import { userEndpoints } from '@/account/model/userEndpoints';
import { appliancesEndpoints } from '@/appliances/model/appliancesEndpoints';
import { configDemoAnswers } from '@/services/clients/ConfigDemoAnswers';
import { notificationsDemoAnswers } from '@/services/clients/NotificationsDemoAnswers';
import { cronDemoAnswers } from '@/services/clients/CronDemoAnswers';
import { labelInventoryDemoAnswers } from '@/services/clients/LabelInventoryDemoAnswers';
import { wineCellarDemoAnswers } from '@/services/clients/WineCellarDemoAnswers';
import { utilityDemoAnswers } from '@/services/clients/UtilityDemoAnswers';
import { statisticsDemoAnswers } from '@/services/clients/StatisticsDemoAnswers';
import { wmSmartAiCycleDemoAnswers } from '@/services/clients/WmSmartAiCycleDemoAnswers';
import { hobsDemoAnswers } from '@/services/clients/HobsDemoAnswers';
import { hintsTipsDemoAnswers } from '@/services/clients/HintsTipsDemoAnswers';
import { smartgridDemoAnswers } from '@/services/clients/SmartgridDemoAnswers';
import { airPurifierDemoAnswers } from '@/services/clients/AirPurifierDemoAnswers';
import { refrigeratorDemoAnswers } from '@/services/clients/RefrigeratorDemoAnswers';
import { airPurifierEndpoints } from '@/services/model/airPurifierEndpoints';
import { blogEndpoints } from '@/services/model/blogEndpoints';
import { ciamEndpoints } from '@/services/model/ciamEndpoints';
import { configEndpoints } from '@/services/model/configEndpoints';
import { cronEndpoints } from '@/services/model/cronEndpoints';
import { dishwasherEndpoints } from '@/services/model/dishwasherEndpoints';
import { dosivantEndpoints } from '@/services/model/dosivantEndpoints';
import { enrollmentEndpoints } from '@/services/model/enrollmentEndpoints';
import { gamificationEndpoints } from '@/services/model/gamificationEndpoints';
import { hintsEndpoints } from '@/services/model/hintsEndpoints';
import { hobsEndpoints } from '@/services/model/hobsEndpoints';
import { labelInventoryEndpoints } from '@/services/model/labelInventoryEndpoints';
import { notificationsEndpoints } from '@/services/model/notificationsEndpoints';
import { otaEndpoints } from '@/services/model/otaEndpoints';
import { placesEndpoints } from '@/services/model/placesEndpoints';
import { profileHabitEndpoints } from '@/services/model/profileHabitEndpoints';
import { refrigeratorEndpoints } from '@/services/model/refrigeratorEndpoints';
import { robotEndpoints } from '@/services/model/robotEndpoints';
import { sharingEndpoints } from '@/services/model/sharingEndpoints';
import { smartgridEndpoints } from '@/services/model/smartgridEndpoints';
import { snapEndpoints } from '@/services/model/snapEndpoints';
import { statisticsEndpoints, smartAiEndpoints } from '@/services/model/statisticsEndpoints';
import { unifiedApiEndpoints } from '@/services/model/unifiedApiEndpoints';
import { updateFirmwareEndpoints } from '@/services/model/updateFirmwareEndpoints';
import { utilityEndpoints } from '@/services/model/utilityEndpoints';
import { widgetEndpoints } from '@/services/model/widgetEndpoints';
import { wineCellarEndpoints } from '@/services/model/wineCellarEndpoints';
import type { Cloud } from '../Cloud';
import { appliancesHandlers } from './appliancesHandlers';
import { assistantHandlers } from './assistantHandlers';
import { authHandlers } from './authHandlers';
import { ciamHandlers } from './ciamHandlers';
import type { Client } from './createRoutes';
import { userHandlers } from './userHandlers';
import { configHandlers } from './configHandlers';
import { homeHandlers } from './homeHandlers';
import { notificationsHandlers } from './notificationsHandlers';
import { scheduleHandlers } from './scheduleHandlers';
import { foodHandlers } from './foodHandlers';
import { wineHandlers } from './wineHandlers';
import { utilityHandlers } from './utilityHandlers';
import { sharingHandlers } from './sharingHandlers';
import {
  statisticsHandlers,
  hobsHandlers,
  blogHandlers,
  profileHabitHandlers,
  smartgridHandlers,
  widgetHandlers,
  otaHandlers,
  enrollmentHandlers,
  updateFirmwareHandlers,
  dishwasherHandlers,
  gamificationHandlers,
  placesHandlers,
} from './smallHandlers';

/** The app's clients. One more is a line here; what its operations save can be read back even without handlers. */
export const clients = (cloud: Cloud): Client[] => [
  { service: 'ciam', endpoints: ciamEndpoints, handlers: ciamHandlers(cloud) },
  { service: 'auth', endpoints: authEndpoints, handlers: { ...authHandlers, ...assistantHandlers(cloud) } },
  { service: 'user', endpoints: userEndpoints, handlers: userHandlers(cloud) },
  { service: 'commands', endpoints: appliancesEndpoints, handlers: appliancesHandlers(cloud) },
  { service: 'endpoint', endpoints: configEndpoints, handlers: configHandlers, first: configDemoAnswers },
  { service: 'unifiedApi', endpoints: unifiedApiEndpoints, handlers: homeHandlers(cloud) },
  {
    service: 'notifications',
    endpoints: notificationsEndpoints,
    handlers: notificationsHandlers,
    first: notificationsDemoAnswers,
  },
  { service: 'schedule', endpoints: cronEndpoints, handlers: scheduleHandlers, first: cronDemoAnswers },
  {
    service: 'labelInventory',
    endpoints: labelInventoryEndpoints,
    handlers: foodHandlers,
    first: labelInventoryDemoAnswers,
  },
  { service: 'winecellar', endpoints: wineCellarEndpoints, handlers: wineHandlers, first: wineCellarDemoAnswers },
  { service: 'commands', endpoints: utilityEndpoints, handlers: utilityHandlers, first: utilityDemoAnswers },
  { service: 'commands', endpoints: statisticsEndpoints, handlers: statisticsHandlers, first: statisticsDemoAnswers },
  { service: 'commands', endpoints: smartAiEndpoints, first: wmSmartAiCycleDemoAnswers },
  { service: 'commands', endpoints: robotEndpoints },
  { service: 'recipes', endpoints: hobsEndpoints, handlers: hobsHandlers, first: hobsDemoAnswers },
  { service: 'blog', endpoints: blogEndpoints, handlers: blogHandlers },
  { service: 'config', endpoints: hintsEndpoints, first: hintsTipsDemoAnswers },
  { service: 'config', endpoints: profileHabitEndpoints, handlers: profileHabitHandlers },
  { service: 'smartgrid', endpoints: smartgridEndpoints, handlers: smartgridHandlers, first: smartgridDemoAnswers },
  { service: 'sharing', endpoints: sharingEndpoints, handlers: sharingHandlers(cloud) },
  { service: 'airPurifier', endpoints: airPurifierEndpoints, first: airPurifierDemoAnswers },
  { service: 'refrigerator', endpoints: refrigeratorEndpoints, first: refrigeratorDemoAnswers },
  { service: 'widget', endpoints: widgetEndpoints, handlers: widgetHandlers },
  { service: 'ota', endpoints: otaEndpoints, handlers: otaHandlers },
  { service: 'enrollment', endpoints: enrollmentEndpoints, handlers: enrollmentHandlers },
  { service: 'enrollment', endpoints: updateFirmwareEndpoints, handlers: updateFirmwareHandlers },
  { service: 'dosivant', endpoints: dosivantEndpoints },
  { service: 'dishwasher', endpoints: dishwasherEndpoints, handlers: dishwasherHandlers },
  { service: 'gamification', endpoints: gamificationEndpoints, handlers: gamificationHandlers },
  { service: 'snap', endpoints: snapEndpoints },
  { service: 'places', endpoints: placesEndpoints, handlers: placesHandlers },
];
