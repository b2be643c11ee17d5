/*
 * Checks the rules behind several settings pages as plain functions, without rendering: which
 * popups a notification switch marks, where the eco delay row leads, which appliance types offer
 * it, and which characters a name may not contain.
 */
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
/**
 * Taken from the function under test, so the laundry cases check the direction of the marks and
 * not the list itself. The 'OV' case spells out its list.
 */
const ofLaundry = operationPopupsOf('WD');

// The columns are the switch, the type, whether it was on, and the popups expected to be hidden
// and shown. In the 'AF' case warnings go from off to on, which brings back the notice that was
// hidden.
test.each([
  ['APPLIANCE_OPERATIONS', 'WD', true, ofLaundry, []],
  ['APPLIANCE_OPERATIONS', 'WD', false, [], ofLaundry],
  ['APPLIANCE_OPERATIONS', 'OV', true, [REMOVE_FAVORITE, ADD_FAVORITE], []],
  ['WARNING', 'WC', true, [WINE_HOW_TO_SCAN_POPUP], []],
  ['WARNING', 'WC', false, [], [WINE_HOW_TO_SCAN_POPUP]],
  ['WARNING', 'WD', true, [], []],
  ['WARNING', 'AF', false, [], ['notice.ERROR.aa-01']],
] as const)('flipping %s of a %s (was on: %s) marks its popups', (kind, applianceTypeName, wasOn, hidden, shown) => {
  // Records the calls in order, so a popup marked twice or in the wrong direction fails the
  // comparison.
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

// The first case expects no row at all, hence `false`. In the third, a first configuration that is
// still due wins over suggested slots.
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

test.each([
  ['wifi', ['WM', 'WD', 'TD', 'LC', 'DW']],
  // The offer is that of the appliance that was open before.
  ['nfc', []],
])('with the connectivity %s, eco delay start is a setting of %j', (connectivity, types) => {
  const offer = { slotsSuggested: true };
  // Holds only the facts these cases set; the cast stands in for the rest of the type.
  const facts = { ecoStartDelayAppliances: offer, isDemoMode: false, appliance: { connectivity } } as never;
  const offering = Object.entries(settings).filter(([, { rows }]) =>
    rows!(facts).some((row) => row && row.kind === 'link' && row.route === 'EcoDelayStartEdit'),
  );
  // Arrays are compared in order, so the expected types follow the order of the keys in
  // `settings`.
  expect(offering.map(([type]) => type)).toEqual(types);
});

test('the validation of a name always gives the same result', () => {
  // The same name comes twice to reveal state kept between calls, as a global regular expression
  // would keep its `lastIndex`. The slash occurs twice in it but is expected once.
  expect(['A/B/C?', 'A/B/C?', 'Zoë’s washer - 2'].map(specialCharactersIn)).toEqual([['/', '?'], ['/', '?'], []]);
});
