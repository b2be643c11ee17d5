/*
 * Checks the text that each type's line shows for a given appliance state. Each row is turned into
 * an appliance record with reported parameters, stored in a fresh store, and drawn through the
 * real component, so selectors, rules and English texts are tested together. The drawn markup is
 * then reduced to its text and compared exactly. A row therefore also fails if an unexpected
 * second line appears.
 */
import type { ComponentType } from 'react';
import { expect, test } from 'vitest';
import { frame } from '@/app/frame/register';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { ActivityInfoAP } from '@/screens/appliance-dashboard/dashboards/climate/ActivityInfoAP';
import purifierTexts from '@/screens/appliance-dashboard/dashboards/climate/air-purifier/texts/en.json';
import { ActivityInfoIH } from '@/screens/appliance-dashboard/dashboards/hobs/ActivityInfoIH';
import { ActivityInfoHO } from '@/screens/appliance-dashboard/dashboards/hoods/ActivityInfoHO';
import { hoodSlice } from '@/screens/appliance-dashboard/dashboards/hoods/state/hoodSlice';
import { ActivityInfoFRE } from '@/screens/appliance-dashboard/dashboards/refrigerators/ActivityInfoFRE';
import { ActivityInfoREF } from '@/screens/appliance-dashboard/dashboards/refrigerators/ActivityInfoREF';
import coolTexts from '@/screens/appliance-dashboard/dashboards/refrigerators/texts/en.json';
import { ActivityInfoKT } from '@/screens/appliance-dashboard/dashboards/small-appliances/ActivityInfoKT';
import { ActivityInfoTO } from '@/screens/appliance-dashboard/dashboards/small-appliances/ActivityInfoTO';
import { ActivityInfoWH } from '@/screens/appliance-dashboard/dashboards/water-heaters/ActivityInfoWH';
import { session } from '@/session/register';
import type { CardLineProps } from './model/cardLines';
import texts from './texts/en.json';
import homeTexts from '../texts/en.json';

type Line = ComponentType<CardLineProps>;
/**
 * The hob rows carry this connection status in the record itself, in addition to the `online` prop
 * that each row gets.
 */
const CONNECTED = { connectionStatus: { category: 'CONNECTED' } } as Partial<Appliance>;

test.each<[string, Line, Partial<Appliance>, Record<string, string>, string]>([
  ['fridge above a freezer', ActivityInfoREF, {}, { tempSelZ1: '4', tempSelZ2: '-18' }, 'Set to 4\u00A0°C'],
  [
    'fridge with a drawer at 0°',
    ActivityInfoREF,
    {},
    { tempSelZ1: '8', tempSelZ2: '-18', tempSelZ3: '0' },
    'Set to 8\u00A0°C',
  ],
  ['upright with one room', ActivityInfoREF, {}, { tempSelZ3: '-18' }, 'Set to -18\u00A0°C'],
  ['fridge that stands open', ActivityInfoREF, {}, { tempSelZ1: '4', door2StatusZ1: '1' }, 'A door is open'],
  ['fridge on holiday', ActivityInfoREF, {}, { tempSelZ1: '4', holidayMode: '1' }, 'Holiday'],
  [
    'fridge on holiday whose freezer stands open',
    ActivityInfoREF,
    {},
    { tempSelZ1: '4', holidayMode: '1', doorStatusZ2: '1' },
    'A door is open',
  ],
  ['fridge out of reach', ActivityInfoREF, { isOffline: true } as never, { tempSelZ1: '4' }, 'Offline'],
  ['fridge that has reported nothing yet', ActivityInfoREF, { isOffline: true } as never, {}, 'Offline'],
  [
    'freezer with two zones',
    ActivityInfoFRE,
    { connectivity: 'wifible' },
    { tempSelLZ: '-20', tempSelUZ: '-18' },
    'Set to -20\u00A0°C below, -18\u00A0°C above',
  ],
  ['hood that stands still', ActivityInfoHO, {}, { windSpeed: '0' }, 'Ready'],
  ['water heater out of reach', ActivityInfoWH, { isOffline: true } as never, {}, 'Offline'],
  ['toaster oven out of reach', ActivityInfoTO, { series: 'kivra7', isOffline: true } as never, {}, 'Offline'],
  [
    'toaster oven that cools down',
    ActivityInfoTO,
    { series: 'kivra7' } as never,
    { onOffStatus: '1', machMode: '4' },
    'Ready',
  ],
  ['toaster oven on standby', ActivityInfoTO, { series: 'kivra7' } as never, { machMode: '0' }, 'Off'],
  ['hob that is off, but hot', ActivityInfoIH, CONNECTED, { powerZ2: '0', hotStatusZ2: '1' }, 'Still hot'],
  [
    'hob that keeps the code of an ended program',
    ActivityInfoIH,
    CONNECTED,
    { prCodeZ2: '9', powerZ2: '0', remainingTimeHHZ2: '0', remainingTimeMMZ2: '0' },
    'Ready',
  ],
  ['purifier that sanitises a room', ActivityInfoAP, {}, { aromaStatus: '3' }, 'Sanitising\nKeep out of the room'],
  ['kettle switched on by hand', ActivityInfoKT, { series: 'kivra7' } as never, { machMode: '2' }, 'Heating'],
])('the card of a %s', (_, Line, record, values, text) => {
  // Texts are merged into one dictionary before drawing; if two files share a key, the later one
  // wins.
  addTexts({ ...homeTexts, ...texts, ...coolTexts, ...purifierTexts });
  // `isOffline` is a switch of this test and not a field of an appliance, hence the `as never` in
  // the rows. It is taken out here and becomes the `online` prop below.
  const { isOffline, ...own } = record as Partial<Appliance> & { isOffline?: boolean };
  // Wraps each plain value in the shape that `reported` reads: `tempSelZ1: '4'` becomes
  // `tempSelZ1: { parNewVal: '4', … }`.
  const parameters = Object.fromEntries(
    Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '2026-01-01' }]),
  );
  // A new store for each row keeps one appliance's state from leaking into the next.
  const store = createKuvStore();
  // The slices are registered before the dispatch below, so that `appliancesSlice` is there to
  // take the appliance.
  store.register([frame, session, { name: 'test', slices: [appliancesSlice, hoodSlice, scheduleSlice] }]);
  // The address must equal the one passed to `Line`, or the line finds no appliance.
  store.dispatch(
    appliancesSlice.actions.storeAppliances([{ macAddress: 'a', ...own, lastShadow: { parameters } } as Appliance]),
  );
  const line = drawOnce(store, <Line macAddress="a" online={!isOffline} />);
  // Removing the tags joins neighbouring texts without a separator, so the line break expected for
  // the purifier has to be in the drawn text itself. `replaceAll` throws on a pattern without the
  // `g` flag.
  expect(line.replaceAll(/<[^>]*>/g, '')).toBe(text);
});
