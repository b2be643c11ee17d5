import type { Action } from '@reduxjs/toolkit';
import { concat, defer, filter, finalize, merge, NEVER, Observable, switchMap, takeUntil, timer } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { PushLocalNotificationService } from '@/app/frame/notifications/PushLocalNotificationService';
import { demoSlice } from '@/appliances/state/demoSlice';
import { UiType } from '@/notifications/model/Notice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { appState } from '@/platform/app-state/appState';
import { backgroundWork } from '@/platform/background-work/backgroundWork';
import type { LocalNotification } from '@/platform/notifications/types';
import { probeName } from './model/probeName';
import { ALL_ARMED, type CookingAlert } from './model/ProbeProgram';
import { probeTemperatureText } from './model/temperatures';
import { probeActions as actions, probeSelectors as selectors } from './state/accessoriesSlice';
import { cookingCalls, type CookingCall } from './state/cookingCalls';
import { cookingIds, isToNotify } from './state/cookings';

const { getIsDemoMode } = demoSlice.selectors;
const isAnyCooking = (state: AppState) => cookingIds(state).length > 0;

const isOnTheWay = (about: CookingCall): about is CookingAlert => `${about}Alert` in ALL_ARMED;

const texts: Record<CookingCall, readonly [title: string, message: string]> = {
  alreadyHot: ['PROBE.CALL.HOT_TITLE', 'PROBE.CALL.HOT'],
  firstTarget: ['PROBE.CALL.FIRST_TITLE', 'PROBE.CALL.FIRST'],
  tempIncreased: ['PROBE.CALL.NEARLY_TITLE', 'PROBE.CALL.NEARLY'],
  finalTarget: ['PROBE.CALL.FINAL_TITLE', 'PROBE.CALL.FINAL'],
  overcooking: ['PROBE.CALL.OVER_TITLE', 'PROBE.CALL.OVER'],
  unheard: ['PROBE.CALL.UNHEARD_TITLE', 'PROBE.CALL.UNHEARD'],
  disconnected: ['PROBE.CALL.DISCONNECTED_TITLE', 'PROBE.CALL.DISCONNECTED'],
  nextDish: ['PROBE.CALL.UNWATCHED_TITLE', 'PROBE.CALL.NEXT_DISH'],
};

const UNHEARD_AFTER_MS = 30_000;

/** Most lost connections are soon back. In the background the app has no timers, so the phone itself waits for that. */
function ringUnlessHeard(id: string, notice: LocalNotification) {
  const service = PushLocalNotificationService.getInstance();
  const planned = `probe-unheard-${id}`;
  const date = new Date(Date.now() + UNHEARD_AFTER_MS);
  void service.sendPushLocalNotificationScheduled({ ...notice, id: planned, date, isTimer: true });
  const isSettled = (now: AppState) => selectors.isHeard(now, id) || !selectors.getCookingOf(now, id);
  untilSessionEnds(whenState(isSettled))
    .pipe(finalize(() => void service.cancelNotification(planned)))
    .subscribe();
}

/**
 * Alerts during cooking: a notification on the phone, and in the app an alert on the probe's dashboard, or a popup on
 * other screens.
 */
const notificationCookingEpic = defineEpic(
  'notificationCookingEpic',
  cookingCalls,
  'sideBySide',
  function* ({ payload: { id, about } }, state): Generator<Action> {
    const { temperatureScale } = selectors.getProbeSettingsOf(state, id);
    const goal = probeTemperatureText(selectors.getCookingOf(state, id)?.targetTemperature, temperatureScale);
    const temperature = probeTemperatureText(selectors.getLastScanOf(state, id)?.temperature, temperatureScale);
    const name = selectors.getPairedProbes(state).length > 1 ? `${probeName(id)}: ` : '';
    const title = translate(texts[about][0], { temperature });
    const message = name + translate(texts[about][1], { goal });
    const isAway = !appState.isActive();
    const isNearly = about === 'tempIncreased';
    // Also with the app open: the phone may lie in the kitchen, and another popup may cover this one. Not at the start.
    if (isToNotify(state, id) && (isAway || !(isNearly || about === 'alreadyHot'))) {
      const ring = { title, message, playSound: true };
      if (isAway && about === 'unheard') ringUnlessHeard(id, ring);
      else void PushLocalNotificationService.getInstance().sendPushLocalNotification(ring);
    }

    const isOpen = selectors.getProbeInSight(state) === id;
    const wasShown = !!selectors.getFiveDegreesOf(state, id)?.wasShown;
    yield actions.setFiveDegrees({ id, isDue: isNearly && isOpen && !wasShown, wasShown: wasShown || isNearly });
    if (isOnTheWay(about))
      yield actions.sendNotificationPush({ id, value: [...(selectors.getPushedOf(state, id) ?? []), about] });

    const hasOwnAlert = isNearly || about === 'unheard' || (about === 'finalTarget' && getIsDemoMode(state));
    // No notice for "nearly done" while the app is in the background: it would be outdated when the person returns.
    if ((isOpen && hasOwnAlert) || (isAway && isNearly)) return;
    const notice = { type: `PROBE_${about}`, uiType: UiType.IMMERSIVE_POPUP, macAddress: id, title, message };
    yield notificationsSlice.actions.dropWaitingNotices(id);
    yield notificationsSlice.actions.storeActiveNotification(notice);
  },
);

const ENDED_ID = 'probe-unwatched';
const ENDED_AFTER_MS = 300_000;
const PUT_OFF_EVERY_MS = 60_000;

/** Whether the phone has still to tell that some food is ready. */
const isAnyAwaited = (state: AppState) => selectors.getAwaitedIds(state).some((id) => isToNotify(state, id));

/** Emits with each reading, and whatever else the app stores. */
const changes$ = new Observable<void>((subscriber) => getStore().subscribe(() => subscriber.next()));

/** A phone may end the app at any time, and its person too. This notification is put off for as long as the app runs. */
function tellIfEnded() {
  const service = PushLocalNotificationService.getInstance();
  const notice = { title: translate('PROBE.CALL.UNWATCHED_TITLE'), message: translate('PROBE.CALL.ENDED') };
  let last = Date.now();
  const putOff = () => {
    last = Date.now();
    const date = new Date(last + ENDED_AFTER_MS);
    return service.sendPushLocalNotificationScheduled({ ...notice, id: ENDED_ID, date, playSound: true });
  };
  // Some locked phones hold timers back, but not what the probe says.
  const overdue$ = changes$.pipe(filter(() => Date.now() - last > PUT_OFF_EVERY_MS));
  return merge(timer(0, PUT_OFF_EVERY_MS), overdue$).pipe(
    switchMap(() => silently(putOff())),
    finalize(() => void service.cancelNotification(ENDED_ID)),
  );
}

export const callEpics = [
  notificationCookingEpic,

  /** Whoever starts a cooking puts the phone away. */
  defineEpic('workInBackground', actions.setProbeStatus, 'inTurn', (_, state) => {
    if (getIsDemoMode(state) || !isAnyCooking(state)) return [];
    const text = cookingIds(state).some((id) => isToNotify(state, id)) ? 'WATCHING' : 'ONLY_OPEN';
    const notice = { title: translate('PROBE.CALL.WATCHING_TITLE'), text: translate(`PROBE.CALL.${text}`) };
    const work = new Observable<never>(() => backgroundWork.begin(notice));
    return untilSessionEnds(work.pipe(takeUntil(whenState((now) => !isAnyCooking(now)))));
  }),

  defineEpic<Action>('tellIfEnded', [actions.setProbeStatus, actions.setProbeNotifications], 'inTurn', (_, state) => {
    if (getIsDemoMode(state) || !isAnyAwaited(state)) return [];
    return untilSessionEnds(tellIfEnded().pipe(takeUntil(whenState((now) => !isAnyAwaited(now)))));
  }),

  /** The cooking goes on when its person signs in again, but until then nobody hears the probe. */
  defineEpic<Action>('tellUnwatched', [actions.setProbeStatus, actions.removePairedProbe], 'latest', (_, state) => {
    if (getIsDemoMode(state) || !isAnyCooking(state)) return [];
    const notice = { title: translate('PROBE.CALL.UNWATCHED_TITLE'), message: translate('PROBE.CALL.UNWATCHED') };
    const tell = () =>
      PushLocalNotificationService.getInstance().sendPushLocalNotification({ ...notice, playSound: true });
    return concat(
      untilSessionEnds(NEVER),
      defer(() => silently(tell())),
    );
  }),

  defineEpic('prepareProbeNotifications', actions.setProbeLastCommands, 'latest', (_, state) =>
    getIsDemoMode(state) ? [] : silently(PushLocalNotificationService.getInstance().startService()),
  ),
];
