import { catchError, concat, EMPTY, map, tap } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { noteChange } from '@/app/frame/unlessChanged';
import { currentApplianceModel, getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { toldInWords } from '@/services/clients/contentTexts';
import { httpClients } from '@/services/httpClients';
import { utilsSlice } from '@/services/state/utilsSlice';
import { configEpic } from './configEpic';
import { currentLanguage } from './currentLanguage';
import { mapPayloadToStore } from '@/services/configuration/model/readEntries';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;
const { configMicroservice: client } = httpClients;

/** Requests one of the two tables of dose levels. If it fails, the other one can still be used. */
const doseLevels = (
  name: string,
  request: ReturnType<typeof client.getAutodoseDetergent>,
  store: typeof actions.storeAutodoseDetergentConfig,
) =>
  request.pipe(
    map(({ data }) => store(mapPayloadToStore(data.payload))),
    catchError((error: unknown) => {
      logger.warn(`error in retrieveAutodoseConfig [${name}]:`, error);
      return EMPTY;
    }),
  );

/** What appliances can do, by type and series. */
export const applianceOptionEpics = [
  defineEpic('retrieveAutodoseConfigEpic', actions.retrieveAutodoseConfig, 'latest', () =>
    untilSessionEnds(
      concat(
        doseLevels('detergent', client.getAutodoseDetergent(), actions.storeAutodoseDetergentConfig),
        doseLevels('softener', client.getAutodoseSoftener(), actions.storeAutodoseSoftenerConfig),
      ),
    ),
  ),

  configEpic('retrieveGuidedDefrostByFoodEpic', {
    on: actions.retrieveDefrostByFoodMW,
    call: () => client.getGuidedDefrost(),
    store: (table) => actions.storeDefrostByTimeMW(table),
    loader: 'guidedDefrost',
  }),

  configEpic('retrieveUnitConfigurationEpic', {
    on: actions.retrieveUnitConfiguration,
    call: () => client.retrieveUnitConfiguration(),
    store: ({ payload }) => actions.storeUnitConfiguration(payload?.configurations ?? []),
    loader: actions.setUnitConfigurationLoader,
  }),

  configEpic('retrieveConfigMaintenanceEpic', {
    on: actions.retrieveConfigMaintenance,
    call: (_, state) => {
      const { applianceTypeName, brand } = appliancesSlice.selectors.getActiveAppliance(state) ?? {};
      const country = utilsSlice.selectors.getJWTCountry(state)?.toLowerCase() || currentLanguage();
      const attributes = currentApplianceModel(state)?.attributes;
      const interfaceType = attributes?.find(({ parName }) => parName === 'interfaceType')?.parValue ?? '';
      return client.getConfigMaintenance(applianceTypeName, brand, country, interfaceType);
    },
    store: ({ payload }) => actions.storeConfigMaintenance(payload),
  }),

  configEpic('retrieveSmartCheckup', {
    on: actions.retrieveSmartCheckup,
    call: (query, state) => client.getSmartCheckup({ applianceType: getActiveApplianceType(state), ...query }),
    store: ({ payload }) => actions.storeSmartCheckup(payload),
    loader: 'retrieveSmartCheckup',
  }),

  configEpic('retrieveConfigTroubleshooting', {
    on: actions.retrieveConfigTroubleshooting,
    call: (query) => toldInWords(client.getTroubleShooting(query)),
    store: ({ payload }) => actions.storeConfigTroubleshooting(payload),
    loader: actions.setTroubleshootingLoading,
  }),

  configEpic('retrieveSupport', {
    on: actions.retrieveSupport,
    call: (_, state) => client.retrieveSupport({ applianceType: getActiveApplianceType(state) }),
    store: ({ payload }) => actions.storeSupport(payload.support),
    loader: actions.setRetrieveSupportLoading,
  }),

  /** The reminder is only stored in the app; the cloud doesn't know it. */
  configEpic('setGoodnightOptions', {
    on: actions.setGoodnightOptions,
    // They also come with the dashboard, and no page waits for this answer.
    call: ({ macAddress, goodnightOptions }) =>
      client.setGoodnightOptions(macAddress, goodnightOptions).pipe(tap(noteChange)),
    store: (saved, { macAddress, goodnightOptions }, state) => {
      const { backgroundAlertReminder = false } = selectors.getGoodnightOption(state)?.[macAddress] ?? {};
      // Whoever has saved settings needn't be asked for them.
      const data = { isIgnoredByUser: false, ...goodnightOptions, ...saved, backgroundAlertReminder };
      return actions.storeGoodnightOptions({ macAddress, data });
    },
    // The page has been closed by then.
    onFailure: (_error, _payload, _state, isUnconfirmed) => [
      notificationsSlice.actions.storeActiveNotification({
        type: 'NOT_SAVED',
        message: isUnconfirmed ? 'BLOCKS.DRAFT.UNCONFIRMED_DESCRIPTION' : 'GOODNIGHT.SETTINGS.NOT_SAVED',
      }),
    ],
  }),
];
