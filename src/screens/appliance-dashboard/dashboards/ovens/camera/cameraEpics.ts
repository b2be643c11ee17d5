/*
 * Connects the oven camera's state with the cloud and the broker. Actions start a clusters
 * request, a live stream or a recognition, and the latter two only send commands. The camera's
 * answers come back separately as broker events, which hearCamera turns into actions for the
 * slice. In demo mode a simulated camera takes the place of the commands, and changing the active
 * appliance clears what belonged to the former oven.
 */
import type { Action } from '@reduxjs/toolkit';
import { from, map, merge, switchMap, takeUntil, tap, timer } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { numberOf } from '@/app/core/units';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { requestEpic } from '@/app/frame/requestEpic';
import type { MqttEvent } from '@/appliances/live/model/MqttEvent';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { mqttEventReceived } from '@/appliances/live/state/mqttSlice';
import { getIntegratedCameraMacAddress } from '@/appliances/state/applianceFacts';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { isWebAddress } from '@/platform/web-page/types';
import { appGallerySlice } from '@/screens/content/gallery/state/appGallerySlice';
import { httpClients } from '@/services/httpClients';
import { builtInClusters } from '@/services/model/builtInClusters';
import { sendCommandTolvitasteSingleClassification, sendManualCommandCEW } from './cameraCommands';
import { readClusters } from './model/clusters';
import { ovenCameraSlice } from './state/ovenCameraSlice';

const { actions } = ovenCameraSlice;
const { getIsDemoMode } = demoSlice.selectors;

const LIVE_SECONDS = 60;
/**
 * Asking again after 45 of the 60 seconds leaves 15 seconds of overlap, so the stream doesn't run
 * dry between two commands.
 */
const ASK_AGAIN_MS = 45_000;
const LONGEST_RECOGNITION_MS = 30_000;

/**
 * The demo camera is imported on first use, so its code isn't loaded for real appliances.
 */
const demoCamera = () => from(import('./demoCamera'));

/**
 * Maps an event's category to the action it leads to. The data is unchecked, so a handler returns
 * false when it has nothing usable, such as a picture without a web address.
 */
const answers: Record<string, ((data: MqttEvent['data']) => Action | false) | undefined> = {
  CEW_IMAGE: ({ url }) =>
    typeof url === 'string' && isWebAddress(url) && actions.storeCewImage({ url, receivedAt: Date.now() }),
  // Object() turns a missing doneness into an empty object, so reading its level doesn't throw.
  DONENESS: ({ doneness }) => actions.storeDoneness(numberOf(Object(doneness).level)),
  EMPTY_CAVITY: () => actions.endRecognition({ is: 'empty' }),
  FOOD_RECOGNITION: ({ classification }) =>
    actions.endRecognition({
      is: 'found',
      classification: Array.isArray(classification) ? classification.filter((each) => each?.recipeId != null) : [],
    }),
};

export const cameraEpics = [
  requestEpic('retrieveTolvitasteClustersEpic', {
    on: actions.retrieveTolvitasteClusters,
    call: () => httpClients.hobsMicroservice.getTolvitasteClusters(),
    // An answer that can't be read as clusters is treated like a failed request: the built-in ones
    // are stored.
    store: (clusters) => actions.storeTolvitasteClusters(readClusters(clusters) ?? builtInClusters),
    onFailure: () => [actions.storeTolvitasteClusters(builtInClusters)],
  }),

  defineEpic('hearCamera', mqttEventReceived, 'sideBySide', ({ payload: { category = '', data } }, state) => {
    // Events from other appliances and of unknown categories yield no action.
    const answer = data.macAddress === getIntegratedCameraMacAddress(state) && answers[category]?.(data);
    return answer ? [answer] : undefined;
  }),

  defineEpic('watchCamera', actions.watchCamera, 'latest', ({ payload: isWatched }, state, getState) => {
    const camera = getIntegratedCameraMacAddress(state);
    if (!isWatched) return undefined;
    return untilSessionEnds(
      getIsDemoMode(state)
        ? demoCamera().pipe(switchMap(({ demoPictures }) => demoPictures(camera, getState)))
        : silently(timer(0, ASK_AGAIN_MS).pipe(tap(() => sendManualCommandCEW(camera, { time: LIVE_SECONDS })))),
    );
  }),

  defineEpic('recognise', actions.startRecognition, 'latest', (_, state) => {
    const camera = getIntegratedCameraMacAddress(state);
    // An answer doesn't stop this timer, so the slice has to ignore an end that comes when no
    // recognition is waiting.
    const giveUp = timer(LONGEST_RECOGNITION_MS).pipe(map(() => actions.endRecognition({ is: 'unanswered' })));
    if (getIsDemoMode(state))
      return untilSessionEnds(merge(giveUp, demoCamera().pipe(switchMap(({ demoFinding }) => demoFinding(camera)))));
    // The command is lost while there's no connection, as in the first seconds after the phone was taken up.
    const sent = whenState(liveSlice.selectors.isLive).pipe(
      takeUntil(timer(LONGEST_RECOGNITION_MS)),
      tap(() => sendCommandTolvitasteSingleClassification(camera)),
    );
    // Waiting for the connection stops after the same 30 seconds as giving up, so no command goes
    // out for a recognition that has already ended.
    return untilSessionEnds(merge(giveUp, silently(sent)));
  }),

  defineEpic('forgetFormerCamera', appliancesSlice.actions.setActiveApplianceId, 'latest', () => [
    actions.forgetOven(),
    appGallerySlice.actions.storeCewTimelapses([]),
  ]),
];
