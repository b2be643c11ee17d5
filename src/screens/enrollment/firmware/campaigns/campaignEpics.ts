import type { Action } from '@reduxjs/toolkit';
import { concat, concatMap, delay, filter, interval, map, merge, mergeMap, of, takeWhile, timer } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { returned$ } from '@/appliances/live/returned';
import { demoSlice } from '@/appliances/state/demoSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { appState } from '@/platform/app-state/appState';
import { httpClients } from '@/services/httpClients';
import { isOtaUpdateInProgress, openCampaignOf, OtaUpdateState } from '@/services/model/records/OtaCampaign';
import { campaignActions, getActiveOtaCampaigns, isInTime, withStart } from '../../state/campaigns';
import { otaSlice } from '../../state/otaSlice';

const CHECK_HOLD_MS = 5000;
/** The list is requested with a delay, as it's updated later than the MQTT message is sent. */
const STATUS_HOLD_MS = 10_000;
const FOLLOW_EVERY_MS = 5000;
/** Every how many times: once a minute. */
const RARELY = 12;

const { storeActiveNotification } = notificationsSlice.actions;
const { actions, selectors } = otaSlice;
const client = httpClients.otaMicroservice;

/** Also reloads the status: the update may be running anyway, if the response was lost or somebody else started it. */
const notStarted = (macAddress: string) => [
  actions.setRequestFailed(true),
  actions.retrieveActiveOtaCampaigns(macAddress),
];

const updating = (state: AppState) =>
  Object.values(selectors.getAllActiveOtaCampaigns(state)).flatMap((campaign) =>
    campaign && isOtaUpdateInProgress(campaign) ? [campaign] : [],
  );

export const campaignEpics = [
  requestEpic('retrieveActiveOtaCampaignsEpic', {
    on: actions.retrieveActiveOtaCampaigns,
    order: 'sideBySide',
    call: (macAddress, state) =>
      demoSlice.selectors.getIsDemoMode(state) ? undefined : client.retrieveActiveOtaCampaigns(macAddress),
    store: ({ payload }, macAddress, state) => campaignActions(macAddress, payload, state),
  }),

  defineEpic(
    'updateActiveOtaFirmwareEpic',
    actions.updateOtaFirmware,
    'latest',
    ({ payload: { jobId, applianceId } }, state) => {
      const campaign = getActiveOtaCampaigns(state);
      const answer$ = client.updateOtaFirmware({ jobId, macAddresses: [applianceId] }).pipe(
        concatMap(function* ({ data }): Generator<Action> {
          yield actions.setOtaLoader(false);
          if (!data?.success) yield* notStarted(applianceId);
          else if (campaign)
            yield actions.setActiveOtaCampaign({
              ...campaign,
              otaUpdate: OtaUpdateState.IN_PROCESSING,
              runningSince: Date.now(),
            });
        }),
      );
      return untilSessionEnds(concat(of(actions.setOtaLoader(true)), answer$));
    },
    {
      failureText: 'updateActiveOtaFirmwareEpic Error: ',
      onFailure: (_, { payload }) => [actions.setOtaLoader(false), ...notStarted(payload.applianceId)],
    },
  ),

  defineEpic(
    'checkActiveOtaCampaignsEpic',
    actions.checkActiveOtaCampaigns,
    'latest',
    ({ payload: macAddress }, state) => {
      if (demoSlice.selectors.getIsDemoMode(state)) return;
      const answer$ = client.retrieveActiveOtaCampaigns(macAddress).pipe(
        delay(CHECK_HOLD_MS),
        map(({ data }) => {
          const campaign = openCampaignOf(data.payload);
          return campaign
            ? actions.setActiveOtaCampaign(withStart(campaign, state))
            : actions.setNoUpdateAvailableToast(true);
        }),
      );
      return untilSessionEnds(concat(of(actions.setOtaLoader(true)), answer$, of(actions.setOtaLoader(false))));
    },
    { onFailure: () => [actions.setRequestFailed(true), actions.setOtaLoader(false)] },
  ),

  /** Every message has the same delay, so their order is kept. */
  defineEpic('setOtaExecutionStatusEpic', actions.setOtaExecutionStatus, 'sideBySide', ({ payload }) => {
    const { macAddress, data } = payload ?? {};
    if (!macAddress) return;
    const version = data?.[0]?.targetfwversion;
    const stored = version ? [actions.storeLastFWVersion({ id: macAddress, version })] : [];
    return untilSessionEnds(
      timer(STATUS_HOLD_MS).pipe(mergeMap(() => [...stored, actions.retrieveActiveOtaCampaigns(macAddress)])),
    );
  }),

  /** An announced update is shown by the appliance's pages too. */
  defineEpic('updateAnnounced', storeActiveNotification, 'sideBySide', ({ payload: { macAddress, confirmAction } }) => {
    if (!macAddress || confirmAction?.screen !== 'NewOtaCampaignCheck') return;
    return untilSessionEnds(timer(STATUS_HOLD_MS).pipe(map(() => actions.retrieveActiveOtaCampaigns(macAddress))));
  }),

  /**
   * Polls while an update is running, as the message about its end may get lost. One that takes too long may have been
   * interrupted: it's asked for less often, but also at a return to the app.
   */
  defineEpic('followUpdatesEpic', actions.setActiveOtaCampaign, 'latest', (_, __, getState) =>
    untilSessionEnds(
      merge(
        interval(FOLLOW_EVERY_MS).pipe(map((count) => (count + 1) % RARELY === 0)),
        returned$.pipe(map(() => true)),
      ).pipe(
        takeWhile(() => updating(getState()).length > 0),
        filter(() => appState.isActive()),
        mergeMap((isForAll) => updating(getState()).filter((campaign) => isForAll || isInTime(campaign))),
        map(({ macAddress }) => actions.retrieveActiveOtaCampaigns(macAddress)),
      ),
    ),
  ),
];
