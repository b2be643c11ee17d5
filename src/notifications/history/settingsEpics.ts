/*
 * Turns actions about notification settings and autodose into requests, and their answers into
 * actions for the store. Settings are read through one action, dispatched for the open appliance,
 * for appliances whose settings are missing, and again after a successful write. A change gets its
 * owner from the state first and is then sent by a second action, so opening another appliance
 * meanwhile can't redirect it. The setting about the open door belongs to the appliance itself, so
 * its change goes to another service and reloads the appliances.
 */
import { catchError, concatMap, delay, EMPTY, from, map, mergeMap, of, startWith } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { retrieveAllWashingNotificationsSettings } from '@/appliances/maintenance/retrieveAllWashingNotificationsSettings';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { noticeSlots } from '../noticeSlots';
import { notificationsSlice, type NotificationSettingsRequest } from '../state/notificationsSlice';

const { actions, selectors } = notificationsSlice;
const { getActiveAppliance, getActiveApplianceId, getAppliance, getAppliances } = appliancesSlice.selectors;
const { retrieveAppliances, setActiveApplianceId, storeAppliances } = appliancesSlice.actions;
const client = httpClients.notificationsMicroService;

/** The delay between two requests in a home with many appliances. */
const PAUSE_MS = 200;

/** Other types with a setting for the end of a program. */
const tellingEnds: ReadonlySet<string> = new Set<ApplianceType>(['OV', 'MW', 'KT', 'NC']);

/**
 * The owner of the settings: the given appliance, or by default the open appliance, probe or widget; with the given
 * unit, or by default the selected one.
 */
function ownerOf(state: AppState, applianceId?: string, unit?: string): Partial<NotificationSettingsRequest> {
  // The probe is only looked up when no appliance is found, and its slot may be empty.
  const appliance = applianceId ? getAppliance(state, applianceId) : getActiveAppliance(state);
  const probe = appliance ? undefined : noticeSlots.getActiveProbe?.(state);
  const widget = widgetsSlice.selectors.getActiveWidget(state) ?? undefined;
  // A given id is kept even if no appliance is found for it. A widget serves as both address and
  // type name. Only the units WM and TD override the variant: 'TD' gives 'TD', while no unit gives
  // the appliance's own `unitName`.
  return {
    macAddress: applianceId ?? appliance?.macAddress ?? probe?.id ?? widget,
    applianceTypeName: (appliance ?? probe)?.applianceTypeName ?? widget,
    variant: unit === 'WM' || unit === 'TD' ? unit : appliance?.unitName,
  };
}

export const settingsEpics = [
  defineEpic(
    'retrieveNotificationsSettings',
    actions.retrieveNotificationSettings,
    'sideBySide',
    ({ payload }, state) => {
      // A request without payload means whatever is open now. The variant is kept for storing, so
      // the answer is filed under the same owner that was asked for.
      const { macAddress, applianceTypeName, variant } = payload ?? ownerOf(state);
      // With nothing open there is nobody to ask for, so no request is made.
      if (!macAddress) return [];
      return untilSessionEnds(client.retrieveNotificationSettings({ macAddress, applianceTypeName, variant })).pipe(
        map(({ data }) => actions.storeNotificationSettings({ macAddress, variant, settings: data.payload })),
      );
    },
  ),

  /**
   * Loads the settings of all appliances, since the popup at the end of a cycle needs them whichever appliance is open.
   */
  defineEpic<ReturnType<typeof sessionSlice.actions.homeShown | typeof storeAppliances>>(
    'missingSettings',
    [sessionSlice.actions.homeShown, storeAppliances],
    'latest',
    (_, state) => {
      // Runs again whenever appliances are stored, so what is missing is worked out afresh from
      // the current state, and appliances with known settings are passed over.
      const appliances = Object.values(getAppliances(state));
      const known = selectors.allNotificationsSettings(state);
      const others = appliances
        .filter(({ macAddress, applianceTypeName }) => tellingEnds.has(applianceTypeName) && !known[macAddress])
        .map(({ macAddress, applianceTypeName }) =>
          actions.retrieveNotificationSettings({ macAddress, applianceTypeName }),
        );
      // Washing appliances have their own rule for what is missing; the types in `tellingEnds` are
      // added after them.
      const missing = [...retrieveAllWashingNotificationsSettings(appliances, known), ...others];
      // `concatMap` starts the next delay only after the previous request has been handed out:
      // with five missing, they go out after 200, 400, 600, 800 and 1000 ms. It doesn't wait for
      // the answers.
      return untilSessionEnds(from(missing).pipe(concatMap((request) => of(request).pipe(delay(PAUSE_MS)))));
    },
  ),
  defineEpic('settingsOfOpenAppliance', setActiveApplianceId, 'latest', ({ payload: macAddress }, state) =>
    macAddress && !selectors.getSettingsOf(state, macAddress) ? [actions.retrieveNotificationSettings(undefined)] : [],
  ),

  defineEpic('setNotificationSetting', actions.setNotificationSettings, 'sideBySide', ({ payload }, state) => [
    actions.sendNotificationSettings({
      data: payload.data,
      owner: ownerOf(state, payload.applianceId, payload.unit),
    }),
  ]),
  /** Of two quick changes of a setting, the last one has to arrive last. */
  defineEpic('sendNotificationSettings', actions.sendNotificationSettings, 'inTurn', ({ payload: { data, owner } }) => {
    // The owner was fixed when the change was made, so waiting in turn doesn't alter it.
    const { macAddress, applianceTypeName: applianceType, variant } = owner;
    // Names the owner for reading the settings back. Without an address it stays undefined, and
    // the read then falls back to what is open.
    const written = macAddress ? { macAddress, applianceTypeName: applianceType ?? '', variant } : undefined;
    // The settings are read back only if the answer has a payload. A failed request ends without
    // any action.
    return untilSessionEnds(client.setNotificationSetting(data, { macAddress, applianceType, variant })).pipe(
      mergeMap((answer) => (answer.data.payload ? [actions.retrieveNotificationSettings(written)] : [])),
      catchError(() => EMPTY),
    );
  }),

  requestEpic('setNotificationSettingOpenDoorEpic', {
    on: actions.setNotificationSettingsOpenDoorEndCycle,
    // The request flips the stored value, so it needs the appliance from the state: an unset
    // `dontAskOpenDoorDW` is sent as true, and true as false. Throwing keeps a request without an
    // address from being sent.
    call(asked, state) {
      const appliance = asked?.applianceId ? getAppliance(state, asked.applianceId) : getActiveAppliance(state);
      if (!appliance) throw new Error('The appliance is unknown');
      return httpClients.appliancesMicroService.updateApplianceParameters({
        macAddress: appliance.macAddress,
        payload: { dontAskOpenDoorDW: !appliance.dontAskOpenDoorDW },
      });
    },
    // Reloading brings the new value into the state, from which the next flip starts.
    store: () => retrieveAppliances(),
    failureText: 'setNotificationSetting Error',
  }),

  defineEpic(
    'retrieveAutodoseStatusEpic',
    actions.retrieveAutodoseStatus,
    'latest',
    ({ payload }, state) => {
      // The given appliance goes before the open one; with neither, nothing is asked.
      const macAddress = payload?.applianceId ?? getActiveApplianceId(state);
      if (!macAddress) return [];
      // An answer without `enabled` is stored as switched off.
      return untilSessionEnds(client.retrieveAutodoseStatus(macAddress)).pipe(
        map(({ data }) => actions.storeAutodoseStatus({ macAddress, enabled: data.enabled ?? false })),
      );
    },
    { failureText: 'retrieveAutodoseStatusEpic: ' },
  ),
  defineEpic(
    'updateAutodoseStatusEpic',
    actions.updateAutodoseStatus,
    'latest',
    ({ payload: { applianceId, enabled } }, state) => {
      const macAddress = applianceId ?? getActiveApplianceId(state);
      if (!macAddress) return [];
      // `startWith` stores the chosen value before the service answers, so the switch reacts at
      // once. The answer itself adds no action, as it would only repeat that value.
      return untilSessionEnds(client.updateAutodoseStatus({ macAddress, enabled })).pipe(
        mergeMap(() => EMPTY),
        startWith(actions.storeAutodoseStatus({ macAddress, enabled })),
      );
    },
    { failureText: 'updateAutodoseStatusEpic: ' },
  ),
];
