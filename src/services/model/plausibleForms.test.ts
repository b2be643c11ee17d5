import { expect, test } from 'vitest';
import { authEndpoints } from '@/account/model/authEndpoints';
import { configEndpoints } from './configEndpoints';
import { cronEndpoints } from './cronEndpoints';
import { hobsEndpoints } from './hobsEndpoints';
import { labelInventoryEndpoints } from './labelInventoryEndpoints';
import { readBody } from './readBody';
import { robotEndpoints } from './robotEndpoints';
import { statisticsEndpoints } from './statisticsEndpoints';
import { utilityEndpoints } from './utilityEndpoints';
import { wineCellarEndpoints } from './wineCellarEndpoints';

const [widget, report, wine, day, milk] = [
  { name: 'PET' },
  { id: 1 },
  { id: 'w' },
  { date: '2026-03-02' },
  { name: 'Milk' },
];

test.each<[what: string, row: { holds?: object }, body: unknown, read: unknown]>([
  ['widgets, bare', configEndpoints.getWidgetList, [widget], { payload: [widget] }],
  ['no categories for food', labelInventoryEndpoints.retrieveFoodLocatorCategories, {}, { payload: [] }],
  [
    'food, one without a name, one with an empty tag',
    labelInventoryEndpoints.retrieveSmartInventoryItemList,
    { payload: [{ id: 1 }, { ...milk, tags: ['', 'Bio'] }] },
    { payload: [{ ...milk, tags: ['Bio'] }] },
  ],
  [
    'a cellar’s history, bare',
    wineCellarEndpoints.getMyActivities,
    { payload: [wine] },
    { payload: { activities: [wine] } },
  ],
  [
    'a robot’s reports, without an envelope',
    robotEndpoints.retrieveHistoricalCleaningReports,
    { reports: [report] },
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
  ['no words about a new schedule', cronEndpoints.sendScheduledProgram, {}, {}],
  ['no words about saved tabs', utilityEndpoints.setTabs, {}, {}],
  ['filters, of which some are missing', hobsEndpoints.getFilters, { courses: [] }, { courses: [] }],
])('the reader understands %s', (_, { holds }, body, read) => {
  expect(readBody(body, holds as never)).toEqual([read]);
});
