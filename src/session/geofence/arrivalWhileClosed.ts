import { firstValueFrom } from 'rxjs';
import { AuthDataService } from '@/account/session/AuthDataService';
import { geofencing } from '@/platform/geofence/geofencing';
import type { GeofenceEvent } from '@/platform/geofence/types';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { httpClients } from '@/services/httpClients';
import { isGone } from '@/services/HttpFailure';
import { forgetWatchedPlaces, keptWatches, lastGeoFence } from './geofenceStorage';
import { BackgroundConfig, countsNow, fenceOf, WORTH_ASKING_MS } from './model/geofence';
import { registerCooling } from './registerCooling';

async function arrive(placeId: string | undefined, configuration: BackgroundConfig) {
  const kept = keptWatches[configuration];
  const [places, options, notification] = await Promise.all([
    kept.places.get(),
    kept.options.get(),
    kept.notification.get(),
  ]);
  if (!options || !places?.some(({ place_id }) => place_id === placeId) || !countsNow(options)) return;
  if (configuration === BackgroundConfig.END_OF_CYCLE) await kept.places.set([]);

  if (options.enabledPushNotification) {
    await kept.arrivedAt.set(Date.now());
    if (notification?.message)
      await localNotifications.show({ channelId: notification.channel.channelId, ...notification.message });
  } else if (options.httpPayload?.sendCommandPayload) {
    const { sendCommandPayload } = await firstValueFrom(registerCooling(options.httpPayload));
    await firstValueFrom(httpClients.appliancesMicroService.sendCommand(sendCommandPayload)).catch(endIfRefused);
  }
}

/** The cloud refuses commands to an appliance that this person no longer has. */
async function endIfRefused(error: unknown) {
  if (!isGone(error)) throw error;
  await forgetWatchedPlaces();
  const home = await keptWatches[BackgroundConfig.END_OF_CYCLE].places.get();
  await geofencing.watch((home ?? []).map(fenceOf));
}

async function answer({ event, ids: [placeId] }: GeofenceEvent) {
  if (!(await firstValueFrom(AuthDataService.getInstance().retrieveAuthDataFromStorage()))) return;
  const wasThere = (await lastGeoFence.get())?.place_id === placeId;
  if (event === 'exit' && wasThere) await lastGeoFence.set(undefined);
  if (event === 'exit' || wasThere) return;
  await Promise.all(Object.values(BackgroundConfig).map((configuration) => arrive(placeId, configuration)));
  const supermarkets = await keptWatches[BackgroundConfig.PROACTIVE_TEMPERATURE].places.get();
  const entered = supermarkets?.find(({ place_id }) => place_id === placeId);
  if (entered) await lastGeoFence.set(entered);
}

let lastAnswer: Promise<unknown> = Promise.resolve();

/**
 * Handles a geofencing event for which the system has started the app in the background, from the stored data: a
 * command is sent at once; for a question a notification is shown, and the app asks when it's opened. One after the
 * other, since the start itself makes the system report the place once more.
 */
export function arrivalWhileClosed(event: GeofenceEvent): Promise<void> {
  const answered = lastAnswer.then(() => answer(event));
  lastAnswer = answered.catch(() => {});
  return answered;
}

/** Whether such a question is pending. It's deleted by reading it. */
export async function takeWaitingArrival(configuration: BackgroundConfig): Promise<boolean> {
  const { arrivedAt } = keptWatches[configuration];
  const at = await arrivedAt.get();
  if (at === undefined) return false;
  await arrivedAt.set(undefined);
  return Date.now() - at < WORTH_ASKING_MS;
}
