/*
 * Checks the slice's reducers and selectors, and the functions that translate entries from the
 * cloud into the stored configuration. The table runs lists of actions through the bare reducer.
 * One test needs a real store, because getSmartGridOptions combines two slices. The rest call the
 * model's functions directly with small lists.
 */
import { expect, test } from 'vitest';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { createKuvStore } from '@/app/shell/store';
import type { Configuration } from '@/services/configuration/model/Configuration';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import {
  getFeedbackFormId,
  getIsCurrentLanguageSupported,
  getIsCurrentLanguageSupportedForActiveFeedback,
} from '@/services/configuration/model/feedbackLanguages';
import {
  getPurchaseLink,
  groupByWarrantyProvider,
  mapPayloadToStore,
  quickPairFlags,
  supportByEmailOf,
} from '@/services/configuration/model/readEntries';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getSmartGridOptions } from '@/services/configuration/state/getSmartGridOptions';

const { actions, selectors } = configSlice;
/**
 * The smallest options with a plan switched on. Rows spread it and change the address or add days.
 */
const enabled = { macAddress: 'a', toggleFeature: ToggleFeature.ENABLE };

// A row holds its title, the actions in the order they are applied, and only those fields that end
// up different from the initial state.
test.each<[string, { type: string }[], Partial<Configuration>]>([
  [
    'a hidden loader keeps no title',
    [
      actions.setInfinityLoader({ show: true, title: 'Saving' }),
      actions.setInfinityLoader({ show: false, title: 'x' }),
    ],
    { loading: { infinityLoader: { show: false } } },
  ],
  [
    'a value among others leaves its neighbours',
    [actions.setTDAllCycles(3), actions.setTDPurchaseLink('shop'), actions.setTDPurchaseLink(null)],
    { tdCrossSell: { allCycles: 3, purchaseLink: null } },
  ],
  [
    'remote monitoring changes field by field',
    [actions.setRemoteMonitoring({ payload: { a: 1, b: 1 } }), actions.setRemoteMonitoring({ payload: { b: 2 } })],
    { remoteMonitoring: { a: 1, b: 2 } },
  ],
  [
    'night options replace those of the appliance, whose reminder can be changed alone',
    [
      actions.storeGoodnightOptions({ macAddress: 'a', data: { isIgnoredByUser: true } }),
      actions.storeGoodnightOptions({ macAddress: 'a', data: { enabled: true } }),
      actions.storeGoodnightBackgroundAlertReminder({ macAddress: 'a', reminder: true }),
      actions.storeGoodnightBackgroundAlertReminder({ macAddress: 'unknown', reminder: true }),
    ],
    { goodNightOption: { a: { enabled: true, backgroundAlertReminder: true } } },
  ],
  [
    'smart-grid options take days and frequency from their command, and need an appliance',
    [
      actions.storeSmartGridOptions({ ...enabled, days: [1], scheduledCommand: { days: [2], frequency: 'weekly' } }),
      actions.storeSmartGridOptions({ ...enabled, macAddress: 'b', days: [1] }),
      actions.storeSmartGridOptions({ ...enabled, macAddress: '' }),
    ],
    {
      smartGridOptions: {
        a: { ...enabled, scheduledCommand: { days: [2], frequency: 'weekly' }, days: [2], frequency: 'weekly' },
        b: { ...enabled, macAddress: 'b' },
      },
    },
  ],
])('%s', (_, dispatched, expected) => {
  // The order matters: later actions see what earlier ones stored, as when a second set of night
  // options replaces the first.
  const state = dispatched.reduce(configSlice.reducer, configSlice.getInitialState());
  // The whole state is compared, so a row also shows that no other field was touched. toEqual
  // ignores keys that are undefined, which is why appliance 'b' passes without naming its days and
  // frequency.
  expect(state).toEqual({ ...configSlice.getInitialState(), ...expected });
});

test('the smart-grid options are those of the open appliance', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [configSlice, appliancesSlice] }]);
  store.dispatch(actions.storeSmartGridOptions(enabled));
  // The options are stored under 'a', but no appliance is open yet, so there is nothing to look
  // up.
  expect(getSmartGridOptions(store.getState())).toBeUndefined();
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
  expect(getSmartGridOptions(store.getState())).toMatchObject(enabled);
  expect(selectors.getDiscoverItems(store.getState())).toEqual([]);
});

test('the cloud lists settings by names and texts that mean more than they say', () => {
  // The id is split into the options and the value into the keys they apply to. An entry without a
  // value adds nothing. S2 occurs twice and the later entry wins: OFF and AUTO, not OFF, LOW and
  // HIGH.
  expect(
    mapPayloadToStore([{ id: 'OFF_LOW_HIGH', value: 'S1|S2' }, { id: 'OFF' }, { id: 'OFF_AUTO', value: 'S2' }]),
  ).toEqual({ S1: ['OFF', 'LOW', 'HIGH'], S2: ['OFF', 'AUTO'] });

  // A platform that isn't listed counts as false.
  expect(quickPairFlags([{ id: 'android', value: '1' }])).toEqual({ android: true, ios: false });
  // The entries may also come as an object with numbered keys instead of an array. The text '0'
  // means false here, although a non-empty string is truthy.
  expect(quickPairFlags({ 0: { id: 'ios', value: '1' }, 1: { id: 'android', value: '0' } })).toEqual({
    android: false,
    ios: true,
  });

  // The provider is the third part of SK. The first and third records share P1 although their
  // middle parts differ.
  const [first, second, third] = ['X#IT#P1', 'X#IT#P2', 'X#FR#P1'].map((SK) => ({ SK }));
  expect(groupByWarrantyProvider([first!, second!, third!])).toEqual({ P1: [first, third], P2: [second] });

  // Covers four spellings: a mail address, a render flag found by its key because the id is empty,
  // the flag with Render in front, and a name that stays whole as its own switch.
  const support = [
    { id: 'FaqMail', value: 'help@kuv.example' },
    { id: '', key: 'FaqRender', value: '1' },
    { id: 'RenderShopMail', value: 'no' },
    { id: 'SUPPORT_APPLIANCE_OFFLINE', value: '0' },
  ];
  expect(supportByEmailOf(support)).toEqual({
    Faq: { mail: 'help@kuv.example', renderMail: true },
    Shop: { renderMail: false },
    SUPPORT_APPLIANCE_OFFLINE: false,
  });

  const link = { name: 'eCommerceLink', contentFieldValue: { data: 'shop' } };
  expect(getPurchaseLink([{ contentFields: [{ name: 'title' }, link] }])).toBe('shop');
  // Only the first item is searched: the same link in the second one isn't found.
  expect(getPurchaseLink([{ contentFields: [] }, { contentFields: [link] }])).toBeNull();
});

test('the feedback form is the one of exactly this language', () => {
  // The same code occurs with an empty value, with a form and in capitals, so the lookups have to
  // skip the empty one and respect the case.
  const entries = [
    { key: 'de', value: '' },
    { key: 'de', value: 'form' },
    { key: 'DE', value: 'true' },
  ];
  expect([
    getFeedbackFormId(entries, 'de'),
    getFeedbackFormId(entries, 'it'),
    getFeedbackFormId(undefined, 'de'),
  ]).toEqual(['form', null, null]);
  expect(getIsCurrentLanguageSupported(entries, 'de')).toBe(true);
  // For active feedback an entry isn't enough; its value has to be 'true'. Those of 'de' are empty
  // and 'form', while 'DE' has it.
  expect(getIsCurrentLanguageSupportedForActiveFeedback(entries, 'de')).toBe(false);
  expect(getIsCurrentLanguageSupportedForActiveFeedback(entries, 'DE')).toBe(true);
});
