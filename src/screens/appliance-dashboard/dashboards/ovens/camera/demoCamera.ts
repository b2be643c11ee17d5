/*
 * Plays the part of the oven's camera in demo mode, with pictures at a fixed interval and a
 * finding after a delay. Both functions share the DemoCamera instance, whose contents a
 * recognition changes and the pictures then show. Doneness and findings are sent as broker events,
 * so they take the same path as real ones.
 */
import { map, mergeMap, timer } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { DEMO_MINUTES } from '@/appliances/demo/simulations/cycles';
import { mqttEventReceived } from '@/appliances/live/state/mqttSlice';
import { getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import {
  clusterOfRecipe,
  donenessOf,
  findingOf,
  packagedCavity,
  PICTURE_EVERY_SECONDS,
  RECOGNITION_SECONDS,
  sightInTurn,
} from '@/services/clients/camera/cavity';
import { DemoCamera } from '@/services/clients/camera/DemoCamera';
import { ovenCameraSlice } from './state/ovenCameraSlice';

/** Simulates the pictures that a real camera sends over the broker. */
export const demoPictures = (macAddress: string, getState: () => AppState) =>
  timer(0, PICTURE_EVERY_SECONDS * 1000).pipe(
    mergeMap(() => {
      const camera = DemoCamera.getInstance();
      const { recipeId, prPhase, remainingTimeMM } = getActiveApplianceLastShadowParameters(getState()) ?? {};
      const left = { prPhase: prPhase?.parNewVal, remainingTimeMM: remainingTimeMM?.parNewVal };
      // The level follows from the phase and remaining time, measured against the demo's programme
      // length.
      const level = donenessOf({ ...left, prTime: String(DEMO_MINUTES) });
      // Without a level nothing is cooking: the picture shows the camera's own contents and no
      // doneness is reported.
      const cooked = level === undefined ? undefined : clusterOfRecipe(recipeId?.parNewVal);
      const url = packagedCavity(cooked ?? camera.inside, level);
      return [
        ovenCameraSlice.actions.storeCewImage({ url, receivedAt: Date.now() }),
        ...(cooked ? [mqttEventReceived({ category: 'DONENESS', data: { doneness: { level }, macAddress } })] : []),
      ];
    }),
  );

export function demoFinding(macAddress: string) {
  const camera = DemoCamera.getInstance();
  // The count is read before it is raised, so a count of 3 picks sight 3 and leaves 4 for the next
  // recognition.
  camera.inside = sightInTurn(camera.recognitions++);
  const { category, classification } = findingOf(camera.inside);
  return timer(RECOGNITION_SECONDS * 1000).pipe(
    map(() => mqttEventReceived({ category, data: { classification, macAddress } })),
  );
}
