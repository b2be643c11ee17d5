import { concatMap, defer, EMPTY, firstValueFrom, map, mergeMap, Observable } from 'rxjs';
import type { Action } from '@reduxjs/toolkit';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { appState } from '@/platform/app-state/appState';
import { pushToken } from '@/platform/push-token/pushToken';
import { httpClients } from '@/services/httpClients';
import type { DeviceToken } from '@/services/model/records/DeviceToken';
import { PushTokenStore } from './PushTokenStore';
import { authSlice } from '../state/authSlice';

const { actions, selectors } = authSlice;

/**
 * It's read again at each return to the app: the person may have permitted notifications in the device's settings. A phone
 * refuses it without Google's services, or for as long as it has no network.
 */
const deviceTokens = new Observable<DeviceToken | 'refused' | undefined>((subscriber) => {
  const read = () => {
    pushToken.get().then(
      (token) => subscriber.next(token),
      (error: unknown) => {
        logger.warn('[push token]', error);
        subscriber.next('refused');
      },
    );
  };
  read();
  subscriber.add(pushToken.subscribe((token) => subscriber.next(token)));
  subscriber.add(appState.subscribe((isActive) => isActive && read()));
});

export const pushTokenEpics = [
  defineEpic<Action>(
    'retrieveFirebaseToken',
    [sessionSlice.actions.homeShown, actions.retrieveFirebaseToken],
    'latest',
    // In the demo it would register the device anew, for the person who has signed out.
    (_, state) =>
      demoSlice.selectors.getIsDemoMode(state)
        ? EMPTY
        : untilSessionEnds(deviceTokens).pipe(
            mergeMap((token) => [
              sessionSlice.actions.setLacksPush(token === 'refused'),
              ...(token && token !== 'refused' ? [actions.storeFirebaseToken(token)] : []),
            ]),
          ),
  ),

  /** Tells the cloud where to send the person's notices. After a failure the next return to the app tries again. */
  defineEpic(
    'storeFirebaseToken',
    actions.storeFirebaseToken,
    'inTurn',
    ({ payload: device }, state) =>
      selectors.getPushToken(state) === device.token
        ? EMPTY
        : untilSessionEnds(
            PushTokenStore.getInstance()
              .updateToken(device.token)
              .pipe(
                concatMap(() => httpClients.notificationsMicroService.registerPushToken(device)),
                map(() => actions.storeFirebaseTokenState(device.token)),
              ),
          ),
    { failureText: 'Uncaught error in store-firebase-token epic:' },
  ),
];

/**
 * Tells the cloud that the person's notices no longer go to this device. It has to be called before the session's tokens
 * are deleted. Resolves with the request, which is under way by then; its response doesn't matter.
 */
export async function takeBackPushToken(): Promise<{ answered: Promise<unknown> }> {
  const token = PushTokenStore.getInstance().getToken();
  if (!token) return { answered: Promise.resolve() };
  // The client itself sends at once; the one in `httpClients` would first wait for its code.
  const { NotificationsMicroservice } = await import('@/services/clients/NotificationsMicroservice');
  const request = defer(() => NotificationsMicroservice.removePushToken({ token }));
  return { answered: firstValueFrom(request, { defaultValue: undefined }).catch(() => undefined) };
}
