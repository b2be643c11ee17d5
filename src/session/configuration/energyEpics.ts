import { catchError, defer, forkJoin, map, mergeMap, of } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { held } from '@/app/core/held';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import type { RequestRow } from '@/app/frame/requestEpic';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { unlessChanged } from '@/app/frame/unlessChanged';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { isWashing } from '@/appliances/model/ApplianceType';
import { getApplianceStatus } from '@/appliances/model/phases/getApplianceStatus';
import { WashingPhase } from '@/appliances/model/phases/laundryPhases';
import type { Phase } from '@/appliances/model/phases/Phase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getPlanInSight, isPlanOfUnit } from '@/appliances/state/getPlanInSight';
import { isGone, saysNo } from '@/services/HttpFailure';
import { httpClients } from '@/services/httpClients';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import type { SmartGridRequest } from '@/services/configuration/model/requests';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { configEpic } from './configEpic';

const { actions, selectors } = configSlice;
const { smartgridMicroservice: client } = httpClients;

const HOLD_MS = 3000;

/**
 * The status to show: an idle appliance that waits for cheap energy is "scheduled", and "ready" again when that is
 * switched off. A laundry centre's status is that of the unit in sight.
 */
function statusWith(options: SmartGridOptions, state: AppState, status: Phase = WashingPhase.READY) {
  const { toggleFeature } = options;
  if (!isPlanOfUnit(state, options)) return status;
  if (toggleFeature === ToggleFeature.DISABLE && status === WashingPhase.SCHEDULED) return WashingPhase.READY;
  return status === WashingPhase.READY && toggleFeature === ToggleFeature.ENABLE ? WashingPhase.SCHEDULED : status;
}

/**
 * Updates the shown status after the options were loaded: a plan may have been carried out, or changed on another
 * phone. A running appliance keeps its status.
 */
function statusAfterReading(state: AppState, options: SmartGridOptions) {
  const { macAddress } = options;
  const appliance = appliancesSlice.selectors.getAppliance(state, macAddress);
  // The plan of a laundry centre may have changed to that of the other unit.
  const isPlanned = isOn(options) && isPlanOfUnit(state, options);
  if (!appliance || isPlanned === !!getPlanInSight(state, macAddress)) return [];
  const shown = appliancesSlice.selectors.getStatusOf(state, macAddress);
  const isAtRest = getApplianceStatus(shown, appliance.lastShadow?.parameters ?? {}, appliance) === WashingPhase.READY;
  const toggleFeature = isPlanned ? ToggleFeature.ENABLE : ToggleFeature.DISABLE;
  const status = statusWith({ macAddress, toggleFeature }, state, shown);
  return isAtRest && status !== shown ? [appliancesSlice.actions.storeApplianceStatus({ macAddress, status })] : [];
}

/** Reads these appliances' options again, as far as they have any. */
const optionsAgain = (state: AppState, isDue: (options: SmartGridOptions) => boolean) =>
  Object.values(selectors.getAllSmartGridOptions(state) ?? {}).flatMap((options) =>
    options?.provider && isDue(options)
      ? [actions.retrieveSmartGridOptions({ macAddress: options.macAddress, provider: options.provider })]
      : [],
  );

const isOn = ({ toggleFeature }: SmartGridOptions) => toggleFeature === ToggleFeature.ENABLE;

/**
 * The same, and those of laundry appliances without a plan: another phone may have made one. Unaware of it, somebody would
 * take the load out, or put in another one.
 */
function plansAgain(state: AppState, isDue: (options: SmartGridOptions) => boolean) {
  const provider = selectors.getSmartSolar(state)?.providers?.[0]?.name;
  const unplanned = Object.values(appliancesSlice.selectors.getAppliances(state)).flatMap((appliance) => {
    const { macAddress, applianceTypeName } = appliance;
    const mayWait = isWashing(applianceTypeName) && !isContentsOnly(appliance);
    return provider && mayWait && !selectors.getSmartGridPlan(state, macAddress)
      ? [actions.checkSmartGridOptions({ macAddress, provider })]
      : [];
  });
  const all = [...unplanned, ...optionsAgain(state, isDue)];
  return new Map(all.map((request) => [request.payload.macAddress, request])).values();
}

/** Each provider knows its own plans only, so every linked one is asked. An appliance has one plan at most. */
function readOptions({ macAddress, provider: asked }: SmartGridRequest, state: AppState) {
  const solar = selectors.getSmartSolar(state);
  const linked = solar?.providers?.map(({ name }) => name) ?? [];
  // An unlinked provider may refuse the question.
  const unlinked = solar && linked.length === 0 ? { macAddress, toggleFeature: ToggleFeature.DISABLE } : undefined;
  const failures: unknown[] = [];
  const answers = [...new Set([asked, ...linked])].map((provider) =>
    client.retrieveSmartGridOptions({ macAddress, provider }).pipe(
      map(({ data: { payload } }) => {
        // Without a plan, a missing provider means that the appliance isn't enrolled.
        const owner = payload && (isOn(payload) || payload.scheduledCommand) ? provider : undefined;
        return payload && { ...payload, macAddress, provider: payload.provider ?? owner };
      }),
      catchError((error: unknown) => {
        // A provider may not know the appliance, or not as this person's.
        if (!isGone(error) && !saysNo(error)) failures.push(error);
        return of(undefined);
      }),
    ),
  );
  return forkJoin(answers).pipe(
    map((all) => {
      const known = all.filter((options) => !!options);
      const plan = known.find(isOn);
      // The one that hasn't answered may have a plan.
      if (!plan && failures.length > 0) throw failures[0];
      const enrolled = known.find(({ scheduledCommand }) => scheduledCommand) ?? known.find(({ provider }) => provider);
      return { status: 200, data: plan ?? enrolled ?? known[0] ?? unlinked };
    }),
  );
}

const readingOptions = {
  order: 'inTurn',
  call: (wanted, state) => unlessChanged(defer(() => readOptions(wanted, state))),
  store(options, { macAddress }, state) {
    const read = actions.setSmartGridRead({ macAddress, isRead: true });
    if (!options) return read;
    const isOff = options.toggleFeature === ToggleFeature.DISABLE;
    return [
      read,
      actions.storeSmartGridOptions(options),
      ...statusAfterReading(state, options),
      ...(isOff ? [actions.setSmartGridRefused({ macAddress, isRefused: false })] : []),
    ];
  },
  failureText: 'error in retrieveSmartGridOptions',
} satisfies Partial<RequestRow<SmartGridRequest, SmartGridOptions | undefined>>;

/** The page shows the chosen provider only, which may be another one by the time of an answer. */
const isChosen = ({ providerName }: { providerName: string }, state: AppState) =>
  (selectors.getSelectedEnergyProvider(state) ?? providerName) === providerName;

const linkingFailed = (_: unknown, provider: { providerName: string }, state: AppState) =>
  isChosen(provider, state) ? [actions.setLinkingStatus('error')] : [];

/** Energy providers, tariffs, and appliances that start by them. */
export const energyEpics = [
  configEpic('retrieveEnergyProviderLinkLoginEpic', {
    on: actions.retrieveEnergyProviderLoginLink,
    call: ({ providerName }) => client.retrieveEnergyProviderLinkLogin(providerName),
    store: ({ result }, provider, state) =>
      result ? actions.storeEnergyProviderLoginLink(result.link) : linkingFailed(result, provider, state),
    onFailure: linkingFailed,
  }),

  configEpic('retrieveLinkedEnergyProviderUserContractsEpic', {
    on: actions.retrieveLinkedEnergyProviderUserContracts,
    call: ({ providerName }) => client.retrieveEnergyProviderUserContracts(providerName),
    store({ result }, provider, state) {
      // The chosen one is linked next.
      if (!isChosen(provider, state)) return undefined;
      return result!.data.length > 0
        ? actions.storeLinkedEnergyProviderUserContracts(result!.data)
        : actions.setLinkingStatus('noContract');
    },
    onFailure: linkingFailed,
    failureText: 'error in retrieveLinkedEnergyProviderUserContracts',
  }),

  configEpic('storeLinkedEnergyProviderEpic', {
    on: actions.storeLinkedEnergyProvider,
    call: ({ providerName }) => client.saveLinkedEnergyProvider(providerName),
    store: (_, provider, state) => [
      ...(isChosen(provider, state) ? [actions.setLinkingStatus('linked')] : []),
      actions.retrieveSmartSolar(),
    ],
    onFailure: linkingFailed,
  }),

  configEpic('retrieveSmartSolar', {
    on: actions.retrieveSmartSolar,
    call: () => client.retrieveSmartSolar(),
    store: ({ payload }) => actions.storeSmartSolar(payload),
    loader: 'retrieveSmartSolar',
  }),

  /** The stored options may be outdated: a plan has run, or its provider was removed. */
  defineEpic('checkRememberedPlans', actions.storeSmartSolar, 'latest', ({ payload }) =>
    untilSessionEnds(
      whenState(appliancesSlice.selectors.isListLoaded).pipe(
        mergeMap((state) => plansAgain(state, (options) => isOn(options) || !payload?.count)),
      ),
    ),
  ),
  defineEpic('readEnergyPlansAgain', liveSlice.actions.readPlansAgain, 'latest', (_, state) => {
    const open = appliancesSlice.selectors.getActiveApplianceId(state);
    return plansAgain(state, (options) => isOn(options) || options.macAddress === open);
  }),
  /** Only the cloud knows whether an appliance is at work because of its plan, which is over then. */
  defineEpic('checkPlanAtWork', appliancesSlice.actions.storeApplianceStatus, 'sideBySide', ({ payload }, state) =>
    sessionSlice.selectors.isHomeShown(state)
      ? optionsAgain(state, (options) => isOn(options) && options.macAddress === payload.macAddress)
      : [],
  ),

  /** Without a provider nothing is left to unlink; the result is shown to the person. */
  configEpic('setSmartSolar', {
    on: actions.setSmartSolar,
    call: () => client.unlinkEnergyProvider(),
    store: () => [actions.setUnlinkingResponseStatus('success'), actions.retrieveSmartSolar()],
    loader: actions.setSmartSolarLoader,
    onFailure: () => [actions.setUnlinkingResponseStatus('error')],
  }),

  configEpic('retrieveEnergyTariff', {
    on: actions.retrieveEnergyTariff,
    call: () => client.retrieveEnergyTariff(),
    store: ({ payload }) => actions.storeEnergyTariff(payload),
    loader: actions.setEnergyTariffLoading,
  }),

  configEpic('retrieveSmartGridOptions', {
    ...readingOptions,
    on: actions.retrieveSmartGridOptions,
    onFailure: (_, { macAddress }) => [actions.setSmartGridRead({ macAddress, isRead: false })],
  }),
  configEpic('checkSmartGridOptions', { ...readingOptions, on: actions.checkSmartGridOptions }),

  configEpic('setScheduleCommandEpic', {
    on: actions.setScheduleCommand,
    order: 'inTurn',
    call: (command) => client.setScheduleCommand(command),
    store: (answered, { macAddress, provider }) =>
      answered ? actions.retrieveSmartGridOptions({ macAddress, provider }) : undefined,
    failureText: 'Uncaught error in setScheduleCommandEpic:',
  }),

  /**
   * Delays each change separately; they are then sent one after the other. The service ignores options that reach it
   * before the appliance's command.
   */
  defineEpic('holdSmartGridOptions', actions.setSmartGridOptions, 'sideBySide', ({ payload }) =>
    untilSessionEnds(
      held(HOLD_MS).pipe(
        mergeMap(() => whenState((state) => !appliancesSlice.selectors.isCommandBeingSent(state, payload.macAddress))),
        map(() => actions.sendSmartGridOptions(payload)),
      ),
    ),
  ),

  configEpic('setSmartGridOptionsEpic', {
    on: actions.sendSmartGridOptions,
    order: 'inTurn',
    call: (options) => client.setScheduleCommandOptions(options),
    store(accepted, options, state) {
      if (!accepted) throw new Error('The answer is empty');
      const { macAddress, provider } = options;
      const status = statusWith(options, state, appliancesSlice.selectors.getStatusOf(state, macAddress));
      return [
        actions.storeSmartGridOptions(options),
        actions.retrieveSmartGridOptions({ macAddress, provider }),
        appliancesSlice.actions.storeApplianceStatus({ macAddress, status }),
        actions.setSmartGridRefused({ macAddress, isRefused: false }),
      ];
    },
    loader: actions.setSmartSolarLoader,
    failureText: 'Uncaught error in setSmartGridOptionsEpic:',
    rereads: ({ macAddress, provider }) => actions.retrieveSmartGridOptions({ macAddress, provider }),
  }),
];
