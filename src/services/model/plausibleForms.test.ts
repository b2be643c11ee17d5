/*
 * Feeds `readBody` with answers whose form differs from what the app works with, and compares what
 * comes out. A row takes an endpoint from the real tables, but the test uses nothing of it except
 * `holds`, the description of the expected form, so no request is sent. The bodies lack their
 * envelope or have one too many, use other names for members, hold null, or contain entries that
 * can't be used. As the endpoints belong to many features and share one reader, a change to it for
 * the sake of one service can break the rows of another.
 */
import { expect, test } from 'vitest';
import { authEndpoints } from '@/account/model/authEndpoints';
import { appliancesEndpoints } from '@/appliances/model/appliancesEndpoints';
import { configEndpoints } from './configEndpoints';
import { cronEndpoints } from './cronEndpoints';
import { hobsEndpoints } from './hobsEndpoints';
import { labelInventoryEndpoints } from './labelInventoryEndpoints';
import { notificationsEndpoints } from './notificationsEndpoints';
import { onboardingEndpoints } from './onboardingEndpoints';
import { profileHabitEndpoints } from './profileHabitEndpoints';
import { readBody } from './readBody';
import { robotEndpoints } from './robotEndpoints';
import { sharingEndpoints } from './sharingEndpoints';
import { statisticsEndpoints } from './statisticsEndpoints';
import { utilityEndpoints } from './utilityEndpoints';
import { wineCellarEndpoints } from './wineCellarEndpoints';

/**
 * Small records that several rows share, with little more than what makes the reader keep them:
 * `milk` has a name, while food with nothing but an id is dropped below. Names and records are
 * matched by position, so both lists must keep the same order. Where a row has the same constant
 * in the body and in the result, the reader has to leave that record as it is.
 */
const [washer, widget, report, wine, day, milk] = [
  { macAddress: 'a', applianceTypeName: 'WM' },
  { name: 'PET' },
  { id: 1 },
  { id: 'w' },
  { date: '2026-03-02' },
  { name: 'Milk' },
];

// The last column is the whole value that callers get, with `payload` just where the endpoint's
// type has it. Similar rows mark limits: "devices" is taken for the missing appliances and also
// kept under its own name, but "invitations" isn't taken for them when `appliances` is null. In
// the shopping list, `idMacrocategoryCategory: 3` becomes `categoryId: 3`, whereas an entry that
// already has `categoryId: 4` keeps it and loses `category: 3`. Likewise empty `notes` win over a
// `note` of null. An entry without its key, such as a schedule without `SK`, is left out, and the
// rest of the list stays.
test.each<[what: string, row: { holds?: object }, body: unknown, read: unknown]>([
  ['no appliances yet', appliancesEndpoints.appliancesList, {}, { payload: { appliances: [] } }],
  [
    'appliances, in a list of another name',
    appliancesEndpoints.appliancesList,
    { devices: [washer] },
    { payload: { devices: [washer], appliances: [washer] } },
  ],
  [
    'no appliances, beside a list of something else',
    appliancesEndpoints.appliancesList,
    { appliances: null, invitations: [{ id: 1 }] },
    { payload: { appliances: [], invitations: [{ id: 1 }] } },
  ],
  ['widgets, bare', configEndpoints.getWidgetList, [widget], { payload: [widget] }],
  ['no categories for food', labelInventoryEndpoints.retrieveFoodLocatorCategories, {}, { payload: [] }],
  [
    'food, one without a name, one with an empty tag',
    labelInventoryEndpoints.retrieveSmartInventoryItemList,
    { payload: [{ id: 1 }, { ...milk, tags: ['', 'Bio'] }] },
    { payload: [{ ...milk, tags: ['Bio'] }] },
  ],
  [
    'food as it was sent',
    labelInventoryEndpoints.retrieveSmartInventoryItemList,
    { payload: [{ ...milk, category: 3 }] },
    { payload: [{ ...milk, idMacrocategoryCategory: 3 }] },
  ],
  [
    'food as it was sent from the inventory to a shopping list, beside an entry in the service’s own words',
    labelInventoryEndpoints.retrieveSmartStorageDetailShoppingList,
    {
      payload: {
        items: [
          { ...milk, idMacrocategoryCategory: 3, quantity: 2, note: 'Fresh' },
          { ...milk, categoryId: 4, category: 3, notes: '', note: null },
        ],
      },
    },
    {
      payload: {
        items: [
          { ...milk, categoryId: 3, quantity: 2, notes: 'Fresh', tags: [] },
          { ...milk, categoryId: 4, notes: '', tags: [] },
        ],
      },
    },
  ],
  [
    'a purifier’s room as it was sent',
    cronEndpoints.getQBreviaData,
    { payload: [{ id: 1, roomName: 'Den' }] },
    { payload: [{ id: 1, name: 'Den' }] },
  ],
  [
    'a cellar’s history, bare',
    wineCellarEndpoints.getMyActivities,
    { payload: [wine] },
    { payload: { activities: [wine] } },
  ],
  [
    'a robot’s reports, without an envelope, and with null for what isn’t known',
    robotEndpoints.retrieveHistoricalCleaningReports,
    { reports: [{ ...report, isComplete: null }] },
    { payload: { reports: [report] } },
  ],
  [
    'an inverter’s records, bare',
    statisticsEndpoints.retrieveInverterStatistics,
    { payload: [day] },
    { payload: { records: [day] } },
  ],
  [
    'phone prefixes without their countries',
    authEndpoints.getAllPrefixPhone,
    { payload: ['+39'] },
    { payload: [{ prefix: '+39' }] },
  ],
  [
    'numbers as text',
    authEndpoints.getPhoneNumbers,
    { payload: { contacts: [{ id: '0' }] } },
    { payload: { contacts: [{ id: 0 }] } },
  ],
  [
    'a program whose choices have null for a fixed value',
    appliancesEndpoints.retrieveApplianceModelDictionary,
    { payload: { startProgram: { GRILL: { parameters: { tempSel: { enumValues: [180], fixedValue: null } } } } } },
    { payload: { startProgram: { GRILL: { parameters: { tempSel: { enumValues: [180] } } } } } },
  ],
  [
    'the history of a laundry centre, with null for the other unit',
    appliancesEndpoints.retrieveLastCommands,
    {
      payload: {
        history: [
          { WM: ['w'], TD: null },
          { WM: null, TD: ['d'] },
        ],
      },
    },
    { payload: { history: [{ WM: ['w'] }, { TD: ['d'] }] } },
  ],
  [
    'a heat pump’s schedule for the whole house, with null for the rooms, and one that can’t be told from others',
    cronEndpoints.getAirToWaterSchedule,
    { scheduling: [{ SK: 'a', name: 'Away', period: {}, zones: null }, { name: 'Night' }] },
    { scheduling: [{ SK: 'a', name: 'Away', period: {} }] },
  ],
  [
    'no schedules of a group',
    cronEndpoints.getACGroupScheduledPrograms,
    {},
    { scheduledGroupPrograms: [], scheduledGroupProgramEnd: [] },
  ],
  [
    'a group’s schedules with indices for keys, and no end time',
    cronEndpoints.getACGroupScheduledPrograms,
    { payload: { scheduledGroupPrograms: { 0: { id: 'a' } }, scheduledGroupProgramEnd: null } },
    { scheduledGroupPrograms: { 0: { id: 'a' } }, scheduledGroupProgramEnd: [] },
  ],
  [
    'news with null for its tags',
    configEndpoints.getDiscoverSection,
    { payload: { discover: [{ id: 1, tag: null }] } },
    { payload: { discover: [{ id: 1 }] } },
  ],
  ['no words about a new schedule', cronEndpoints.sendScheduledProgram, {}, {}],
  ['no words about saved tabs', utilityEndpoints.setTabs, {}, {}],
  ['no cheap hours yet', utilityEndpoints.getEcoDelayStart, {}, { payload: {} }],
  ['no settings for notices', notificationsEndpoints.retrieveNotificationSettings, {}, { payload: {} }],
  ['a list of none', notificationsEndpoints.retrieveNotificationSettings, { payload: [] }, { payload: {} }],
  ['no pets, in an envelope', utilityEndpoints.retrievePetData, { payload: [] }, []],
  ['no profile, in a list', profileHabitEndpoints.retrieveProfileHabit, { payload: [] }, { payload: undefined }],
  [
    'an invitation that doesn’t repeat its code',
    sharingEndpoints.retrieveInvitation,
    { from: { name: 'Eva' } },
    { payload: { from: { name: 'Eva' } } },
  ],
  ['no introduction', onboardingEndpoints.retrieveOnboarding, { payload: null }, { payload: undefined }],
  ['contacts, bare', configEndpoints.retrieveAssistance, { phone: '1' }, { payload: { phone: '1' } }],
  ['filters in an envelope', hobsEndpoints.getFilters, { payload: { diets: [] } }, { diets: [] }],
  [
    'ingredients by their names, one without',
    hobsEndpoints.getIngredients,
    { payload: ['Eier', { name: 'Mehl' }, { id: 3 }] },
    {
      payload: {
        ingredientsResult: [
          { name: 'Eier', label: 'Eier' },
          { name: 'Mehl', label: 'Mehl' },
        ],
      },
    },
  ],
  [
    'a proposal for an oven, with other forms of what only hobs are promised',
    hobsEndpoints.getGuidedCooking,
    { payload: { probe: true, sensorInCoil: 0, suggestedCycle: { temperature: 180, suggestions: ['Turn it'] } } },
    { payload: { suggestedCycle: { temperature: 180 } } },
  ],
  ['filters, of which some are missing', hobsEndpoints.getFilters, { courses: [] }, { courses: [] }],
])('the reader understands %s', (_, { holds }, body, read) => {
  // The reader returns its result in a list, hence the brackets around `read`. `toEqual` treats a
  // member that is undefined like a missing one, so `isComplete: null` may be removed or become
  // undefined, but a null left in place fails, and so does a member such as `probe: true` that
  // should have been dropped. For the same reason `{ payload: undefined }` would also match an
  // empty record. The forms differ in type from row to row; `as never` lets them all through, so
  // the type checker doesn't compare a form with its body here.
  expect(readBody(body, holds as never)).toEqual([read]);
});
