import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import { accountStartUp } from '@/account/startUp';
import { NavigationService } from '@/app/core/NavigationService';
import { env } from '@/app/core/rootConfig';
import { setSubsystemLoader } from '@/app/core/session';
import { frame } from '@/app/frame/register';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { startDemoMode } from '@/appliances/demo/startDemoMode';
import { appliances } from '@/appliances/register';
import { demoSlice } from '@/appliances/state/demoSlice';
import { account } from '@/account/register';
import { startCloud } from '../../../cloud/startCloud';
import { session } from '../register';
import type { Configuration } from '@/services/configuration/model/Configuration';
import { ProviderType, ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions } = configSlice;
const provider = { providerName: ProviderType.EDF };
const smartStart = { macAddress: 'a', provider: ProviderType.EDF };

/** The requests of the screens, with the state field that each one fills. */
const requests: [{ type: string }, keyof Configuration][] = [
  [actions.retrieveAppUrls(), 'appUrls'],
  [actions.retrieveDemoExclusionLanguage(), 'demoExclusionLanguage'],
  [actions.retrieveSnapAndDryConfig(), 'SnapAndDryConfig'],
  [actions.retrieveFeedbackSupportedLanguages(), 'feedbackSupportedLanguages'],
  [actions.retrieveGetfeedbackCampaigns(), 'getfeedbackCampaigns'],
  [actions.retrieveMultiaccountEnabledThisCountry(), 'multiAccountEnabledForThisCountry'],
  [actions.retrieveAllHowToMultiAccount(), 'multiAccountHowTo'],
  [actions.retrieveQuickPairConfig(), 'quickPair'],
  [actions.retrieveWarrantyConfig(), 'warrantyConfig'],
  [actions.retrieveSupportByEmailConfig(), 'supportByEmail'],
  [actions.retrieveMissingGestureSupportConfig(), 'missingGestureSupport'],
  [actions.retrieveReportEnrollmentConfig(), 'isReportEnrollmentEnabled'],
  [actions.retrieveInventoryBarcodeScanningConfig(), 'inventoryBarcodeScanning'],
  [actions.retrieveSmartInventoryBarcodeScanningConfig(), 'smartInventoryBarcodeScanning'],
  [actions.retrieveTimelapseRetentionDays(), 'timelapseRetentionDays'],
  [actions.retrieveUnitConfiguration(), 'unitConfigurations'],
  [actions.retrieveDefrostByFoodMW(), 'defrostByFoodMW'],
  [actions.retrieveSupport(), 'support'],
  [actions.retrieveSmartGridOptions(smartStart), 'smartGridOptions'],
  [actions.setGoodnightOptions({ macAddress: 'a', goodnightOptions: { enabled: true } }), 'goodNightOption'],
];

/** The demo has no responses for these, because it doesn't use them. */
const requestsAtHome: typeof requests = [
  [actions.retrieveSmartCheckup(), 'smartCheckup'],
  [actions.retrieveConfigMaintenance(), 'maintenance'],
  [actions.retrieveConfigTroubleshooting({}), 'troubleshooting'],
  [actions.warrantyDataEnrollmentRequest(), 'warrantyDataEnrollmentRequest'],
  [actions.retrieveEnergyProviderLoginLink(provider), 'selectedEnergyProviderLoginLink'],
  [actions.retrieveLinkedEnergyProviderUserContracts(provider), 'linkedEnergyProviderUserContracts'],
];

let cloud: Awaited<ReturnType<typeof startCloud>>;
let store: KuvStore;
const state = () => configSlice.select(store.getState());
const until = vi.waitFor;

beforeAll(async () => {
  cloud = await startCloud();
  const API_URL = `${cloud.url}/api/`;
  Object.assign(env, { API_URL, API_URL_CACHED: API_URL, CRM_URL: `${cloud.url}/crm/` });
  vi.spyOn(NavigationService, 'resetStart').mockReturnValue();
});

afterAll(() => cloud.close());

beforeEach(() => {
  store = createKuvStore();
  store.register([accountStartUp, { name: 'demo', slices: [demoSlice] }]);
  setSubsystemLoader(async () => store.register([frame, session, account, appliances]));
  return async () => {
    await store.dispatch(leaveSession());
    expect(state()).toEqual(configSlice.getInitialState());
  };
});

test.each([
  ['at home', () => signIn(cloud.email, cloud.password), [...requests, ...requestsAtHome]],
  ['in the demo', () => startDemoMode(), requests],
])('%s every request is answered in the form that it is stored in', async (_, enter, wanted) => {
  await store.dispatch(enter());
  await until(() => expect(state().assets).toBeDefined());
  for (const [request] of wanted) store.dispatch(request);
  store.dispatch(actions.retrieveMatrixUpdate());
  store.dispatch(actions.retrieveWhatsAppConfig());
  store.dispatch(actions.retrieveAutodoseConfig());
  store.dispatch(actions.retrieveEnergyTariff());
  await until(() => {
    expect(wanted.filter(([, field]) => state()[field] === undefined).map(([, field]) => field)).toEqual([]);
    expect(state().matrixUpdate).not.toEqual([]);
    expect(state().whatsappConfig).not.toEqual([]);
    expect(Object.keys(state().autoDoseConfiguration)).toEqual(['detergent', 'softener']);
    expect(state().smartTariffOptions).toMatchObject({ loading: false, energyTariff: expect.any(Array) });
    expect(Object.values(state().loading)).not.toContain(true);
  });
});

test('pictures, links, news and energy providers come when the home stands', async () => {
  await store.dispatch(signIn(cloud.email, cloud.password));
  await until(() => expect(state().assets).toBeDefined());
  await until(() => {
    expect(state().discover.map(({ link }) => link)).toContain('https://kuv.example/en/spring-cleaning');
    expect(state()).toMatchObject({ smartSolar: { count: 0 }, discoverCategories: expect.any(Array) });
  });
  store.dispatch(actions.storeLinkedEnergyProvider(provider));
  await until(() => expect(state().smartSolar?.count).toBe(1));
  const scheduledCommand = { frequency: 'daily' };
  store.dispatch(
    actions.sendSmartGridOptions({ ...smartStart, toggleFeature: ToggleFeature.ENABLE, scheduledCommand }),
  );
  await until(() => expect(state().smartGridOptions?.a?.toggleFeature).toBe('enable'));
});
