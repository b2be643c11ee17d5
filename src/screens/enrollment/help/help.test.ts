/*
 * Tests the help code of the enrollment: what diagnostics contain and how they are sent, which
 * action and tips a guide card offers, which contacts apply, and how quitting and opening an app
 * store behave. Where state is needed, failedEnrollment builds a real store and drives it to a
 * Wi-Fi password failure, while navigation and link opening are replaced by spies.
 */
import { Linking } from 'react-native';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { NavigationService } from '@/app/core/NavigationService';
import { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';
import { createKuvStore } from '@/app/shell/store';
import { storage } from '@/platform/storage/storage';
import { configSlice } from '@/services/configuration/state/configSlice';
import { enrollmentActions as actions, enrollmentSlice } from '../state/enrollmentSlice';
import { createWhatsAppDeepLink, Entry, roundTwoDecimals } from './contact/diagnostic';
import { reportOf } from './contact/reportOf';
import { startMessaging } from './contact/startMessaging';
import { redirectToAppStore } from './failures/redirectToAppStore';
import { quit } from './headers/quit';
import { contactsOf } from './model/contactsOf';
import { guideHelpCard } from './model/guideHelpCard';

// Without this, a spy and its recorded calls would carry over into the next test.
afterEach(() => void vi.restoreAllMocks());

/**
 * Returns the state after a failure, with a serial number and Wi-Fi credentials that the tests
 * then look for, or expect not to find, in the output. The argument is the value of the
 * `diagnostic` setting.
 */
function failedEnrollment(diagnostic = '1') {
  const store = createKuvStore();
  // The slices must be registered before the dispatches, so that their reducers are there to
  // handle the actions.
  store.register([{ name: 'test', slices: [enrollmentSlice, configSlice] }]);
  store.dispatch(configSlice.actions.storeWhatsappConfig([{ id: 'diagnostic', value: diagnostic }]));
  store.dispatch(actions.setSerialNumber('3101906520260417'));
  store.dispatch(actions.saveCredentialsWifi({ wifiName: 'Müller & Söhne', pwd: 'Kitchen-2026' }));
  store.dispatch(actions.failEnrollment({ errorCode: 'WRONG_PWD_WIFI' }));
  return store.getState();
}

describe('the diagnostic', () => {
  // Covers the edges of rounding: 1.005 is held in binary as slightly less, so it gives 1.00,
  // while -0.125 is an exact tie and rounds away from zero. Text after a leading number is
  // ignored, and a missing value is written as NaN without throwing.
  test.each([
    [9.1, '9.10'],
    [1.005, '1.00'],
    [-0.125, '-0.13'],
    ['12.345abc', '12.35'],
    [undefined, 'NaN'],
  ])('writes %s as %s', (value, text) => expect(roundTwoDecimals(value)).toBe(text));

  // The common fields are the same for both entries and only the end differs.
  test.each([
    [Entry.SERIAL_NUMBER, 'LOG=1005'],
    [Entry.CONNECTION, 'SSID=A%26B,APP=WM,BR=QV'],
  ])('of entry %s has its fields in order', (ENTRY, end) => {
    // Has both LOG and SSID, so each row also shows that the field of the other entry is left out.
    const facts = { ENTRY, C2: 'N', IDSF: 'a1', CONTACTID: 'c1', LANG: 'en', SN: '31', SSID: 'A & B', LOG: '1005' };
    const link = createWhatsAppDeepLink(
      { ...facts, position: { lat: 45.4642, lang: 9.1 }, APP: 'WM', brand: 'pelva' },
      '0',
    );
    // The value of MOD is blanked before comparing, so the test doesn't depend on it. In the
    // expected text, 45.4642 is shortened to 45.46, 9.1 is padded to 9.10, and 'A & B' loses its
    // spaces and has the ampersand escaped.
    expect(link.replace(/MOD=[^,]*/, 'MOD=')).toContain(
      `?text=ENTRY=${ENTRY},IDSF=a1,LANG=en,GEO=45.46;9.10,SO=android,MOD=,C1=S,C2=N,SN=31,${end},%20Al%20fine`,
    );
  });

  // With '0' the serial number must be in storage and not in the link, and with '1' the other way
  // round.
  test.each([
    ['0', true],
    ['1', false],
  ])('with the setting %s is sent in one way only, and never contains the password', async (setting, isStored) => {
    const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue();
    vi.spyOn(NavigationService, 'navigate').mockReturnValue();
    // Cleared so that data stored by the earlier row can't be mistaken for this row's.
    await storage.removeItem(AsyncStorageKeys.DIAGNOSTIC_DATA);
    const state = failedEnrollment(setting);
    await startMessaging(state, Entry.CONNECTION, true);
    // Both places fall back to an empty string, so a missing entry or an unopened link counts as
    // not containing the serial number.
    const told = [(await storage.getItem(AsyncStorageKeys.DIAGNOSTIC_DATA)) ?? '', openURL.mock.calls[0]?.[0] ?? ''];
    expect(told.map((text) => text.includes('3101906520260417'))).toEqual([isStored, !isStored]);
    expect(told.join()).not.toContain('Kitchen');
  });

  // The serial number and the error code must be in the report, but neither the Wi-Fi password nor
  // the network's name.
  test('of a report tells the failure, and nothing of the network', () => {
    const report = reportOf(failedEnrollment());
    expect(report).toMatchObject({ serialNumber: '3101906520260417', diagnostic: { errorCode: 'WRONG_PWD_WIFI' } });
    expect(JSON.stringify(report)).not.toMatch(/Kitchen|Müller/);
  });
});

// The first three rows show that pairing again is offered for ENROLL_FAILED with both flags set:
// dropping isUserError or changing the type gives a plain retry. In the last row undefined means a
// card without an action.
test.each([
  [GuideHelpType.HELP_TUTORIAL_ENROLL_FAILED, { isUserError: true, needsPairing: true }, 'pairAgain'],
  [GuideHelpType.HELP_TUTORIAL_ENROLL_FAILED, { needsPairing: true }, 'retry'],
  [GuideHelpType.HELP_TUTORIAL_ENROLL_INSERT_SERIAL, { isUserError: true, needsPairing: true }, 'retry'],
  [GuideHelpType.HELP_TUTORIAL_APP_ALREADY_ENROLLED, {}, 'home'],
  [GuideHelpType.APPLIANCE_NOT_CONNECTED, { isUserError: true }, 'retry'],
  [GuideHelpType.APPLIANCE_NOT_CONNECTED, {}, undefined],
])('the card of %s with %o leads to %s', (errorType, known, action) =>
  expect(guideHelpCard(errorType, known).btnAction).toBe(action),
);

test.each([{ isAlternative: false }, { isAlternative: true }])(
  'nobody is told to unplug an appliance that may be installing an update, with %o',
  (known) => {
    const tips = (mayBeInstalling: boolean) =>
      JSON.stringify(guideHelpCard(GuideHelpType.FALLBACK, { ...known, mayBeInstalling }).hints);
    // The first expectation gives the second its meaning: the tip does appear when no update is
    // possible, so its absence isn't merely due to a renamed key.
    expect([tips(false), tips(true)]).toEqual([
      expect.stringContaining('POSSIBLE_ERRORS_5'),
      expect.not.stringContaining('POSSIBLE_ERRORS_5'),
    ]);
  },
);

test('contacts fall back to the first alternative, and a local service has only its chat', () => {
  // No contact is given at the top level, so the values must come from the first record. For 'aa'
  // the phone is left out although that record has one.
  const multipleRecords = [{ phone: '1', link: 'https://chat' }, { phone: '2' }];
  expect([contactsOf({ country: 'it', multipleRecords }), contactsOf({ country: 'aa', multipleRecords })]).toEqual([
    { isLocal: false, phone: '1', link: 'https://chat' },
    { isLocal: true, phone: undefined, link: 'https://chat' },
  ]);
});

// Each row gives a stronger way out than the one before: leave, then back, then the caller's own.
// The callback comes last in all three.
test.each([
  [{}, ['leave', 'after']],
  [{ goBack: true }, ['back', 'after']],
  [{ goBack: true, hasOwnWay: true }, ['own', 'after']],
])('a confirmed quit with %o', ({ goBack, hasOwnWay }: { goBack?: boolean; hasOwnWay?: boolean }, expected) => {
  const done: string[] = [];
  // Makes a handler that records its name when called, so `done` shows both which handlers ran and
  // in what order.
  const note = (what: string) => () => void done.push(what);
  vi.spyOn(NavigationService, 'goBack').mockImplementation(note('back'));
  const onConfirmModalClick = hasOwnWay ? note('own') : undefined;
  quit('WifiCredentials', failedEnrollment(), {
    goBack,
    onConfirmModalClick,
    onConfirmClick: note('after'),
    leave: note('leave'),
  });
  expect(done).toEqual(expected);
});

test("a store is opened by the brand's link, and not at all where nothing takes that", async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue();
  // The one-time answer is used first, so the link for 'pelva' is refused and the later ones are
  // accepted.
  vi.spyOn(Linking, 'canOpenURL').mockResolvedValue(true).mockResolvedValueOnce(false);
  for (const brand of ['pelva', 'tresk', 'all']) await redirectToAppStore(brand);
  // Only two links are opened: 'tresk' has its own, and 'all' falls back to the default store
  // link. Only the last path segment is compared.
  expect(openURL.mock.calls.map(([link]) => link.split('/').at(-1))).toEqual(['seldor', 'jxb']);
});
