import type { Action } from '@reduxjs/toolkit';
import { concat, concatMap, delay, interval, map, mergeMap, of, takeWhile, timer } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import { isOtaUpdateInProgress, openCampaignOf, OtaUpdateState } from '@/services/model/records/OtaCampaign';
import { campaignActions, getActiveOtaCampaigns } from '../../state/campaigns';
import { otaSlice } from '../../state/otaSlice';

const CHECK_HOLD_MS = 5000;
/** The list is requested with a delay, as it's updated later than the MQTT message is sent. */
const STATUS_HOLD_MS = 10_000;
const FOLLOW_EVERY_MS = 5000;

const { actions, selectors } = otaSlice;
const client = httpClients.otaMicroservice;

/** Also reloads the status: the update may be running anyway, if the response was lost or somebody else started it. */
const notStarted = (macAddress: string) => [
  actions.setRequestFailed(true),
  actions.retrieveActiveOtaCampaigns(macAddress),
];

const updatingAppliances = (state: AppState) =>
  Object.entries(selectors.getAllActiveOtaCampaigns(state))
    .filter(([, campaign]) => isOtaUpdateInProgress(campaign))
    .map(([macAddress]) => macAddress);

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
            yield actions.setActiveOtaCampaign({ ...campaign, otaUpdate: OtaUpdateState.IN_PROCESSING });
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
          if (!campaign) return actions.setNoUpdateAvailableToast(true);
          // Only navigates if the page is still open.
          if (NavigationService.getCurrentRouteName() === 'NewOtaCampaignCheck')
            NavigationService.replace('OtaUpdateNow');
          return actions.setActiveOtaCampaign(campaign);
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

  /** Polls while an update is running, as the message about its end may get lost. */
  defineEpic('followUpdatesEpic', actions.setActiveOtaCampaign, 'latest', (_, __, getState) =>
    untilSessionEnds(
      interval(FOLLOW_EVERY_MS).pipe(
        map(() => updatingAppliances(getState())),
        takeWhile((addresses) => addresses.length > 0),
        mergeMap((addresses) => addresses.map((macAddress) => actions.retrieveActiveOtaCampaigns(macAddress))),
      ),
    ),
  ),
];
