import { expect, test } from 'vitest';
import { ecoDelayRow, settings } from '../dashboards/laundry/laundrySettings';
import { specialCharactersIn } from './info/model/specialCharacters';
import {
  mirrorIntoPopups,
  operationPopupsOf,
  WashPopupSettings,
  WINE_HOW_TO_SCAN_POPUP,
} from './notifications/model/popupMarks';

const { REMOVE_FAVORITE, ADD_FAVORITE } = WashPopupSettings;
const ofLaundry = operationPopupsOf('WD');

test.each([
  ['APPLIANCE_OPERATIONS', 'WD', true, ofLaundry, []],
  ['APPLIANCE_OPERATIONS', 'WD', false, [], ofLaundry],
  ['APPLIANCE_OPERATIONS', 'OV', true, [REMOVE_FAVORITE, ADD_FAVORITE], []],
  ['WARNING', 'WC', true, [WINE_HOW_TO_SCAN_POPUP], []],
  ['WARNING', 'WC', false, [], [WINE_HOW_TO_SCAN_POPUP]],
  ['WARNING', 'WD', true, [], []],
  ['WARNING', 'AF', false, [], ['notice.ERROR.aa-01']],
] as const)('flipping %s of a %s (was on: %s) marks its popups', (kind, applianceTypeName, wasOn, hidden, shown) => {
  const marks = { hidden: [] as string[], shown: [] as string[] };
  mirrorIntoPopups(kind, {
    applianceTypeName,
    areOperationsOn: wasOn,
    hiddenNotices: applianceTypeName === 'AF' ? ['notice.ERROR.aa-01'] : [],
    notificationsSettings: wasOn ? { warnings: true } : undefined,
    areWarningsOn: wasOn,
    disableRemind: (popup) => marks.hidden.push(popup),
    enableRemind: (popup) => marks.shown.push(popup),
  });
  expect(marks).toEqual({ hidden, shown });
});

test.each([
  [{}, false, false],
  [{}, true, 'EcoDelayConfiguration'],
  [{ firstConfiguration: true, slotsSuggested: true }, false, 'EcoDelayConfiguration'],
  [{ firstConfiguration: false }, false, 'EcoDelayConfiguration'],
  [{ slotsSuggested: true }, false, 'EcoDelayStartEdit'],
])('eco delay start with %o (demo: %s) leads to %s', (ecoStartDelayAppliances, isDemoMode, route) => {
  const row = ecoDelayRow({ ecoStartDelayAppliances, isDemoMode });
  expect(row && row.route).toBe(route);
});

test('every laundry appliance that is offered eco delay start can change it in its settings', () => {
  const facts = { ecoStartDelayAppliances: { slotsSuggested: true }, isDemoMode: false } as never;
  const offering = Object.entries(settings).filter(([, { rows }]) =>
    rows!(facts).some((row) => row && row.kind === 'link' && row.route === 'EcoDelayStartEdit'),
  );
  expect(offering.map(([type]) => type)).toEqual(['WM', 'WD', 'TD', 'LC', 'DW']);
});

test('the validation of a name always gives the same result', () => {
  expect(['A/B/C?', 'A/B/C?', 'Zoë’s washer - 2'].map(specialCharactersIn)).toEqual([['/', '?'], ['/', '?'], []]);
});
