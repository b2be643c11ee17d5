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
/** The cloud's list lags behind its messages. */
const STATUS_HOLD_MS = 10_000;
const FOLLOW_EVERY_MS = 5000;

const { actions, selectors } = otaSlice;
const client = httpClients.otaMicroservice;

/** It may run all the same: the answer was lost, or somebody else has started it. */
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
          // Who has left in the meantime stays where they are.
          if (NavigationService.getCurrentRouteName() === 'NewOtaCampaignCheck')
            NavigationService.replace('OtaUpdateNow');
          return actions.setActiveOtaCampaign(campaign);
        }),
      );
      return untilSessionEnds(concat(of(actions.setOtaLoader(true)), answer$, of(actions.setOtaLoader(false))));
    },
    { onFailure: () => [actions.setRequestFailed(true), actions.setOtaLoader(false)] },
  ),

  /** Each waits from its own arrival, so they keep their order. */
  defineEpic('setOtaExecutionStatusEpic', actions.setOtaExecutionStatus, 'sideBySide', ({ payload }) => {
    const { macAddress, data } = payload ?? {};
    if (!macAddress) return;
    const version = data?.[0]?.targetfwversion;
    const stored = version ? [actions.storeLastFWVersion({ id: macAddress, version })] : [];
    return untilSessionEnds(
      timer(STATUS_HOLD_MS).pipe(mergeMap(() => [...stored, actions.retrieveActiveOtaCampaigns(macAddress)])),
    );
  }),

  /** A message may get lost, so an update is asked after for as long as it runs. */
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
