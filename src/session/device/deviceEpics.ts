/*
 * Connects store actions to what the phone offers: its settings screens, deep links, the motion
 * sensor and the scheduled notifications. Most epics here hand the work to a service and add no
 * actions of their own; the deep-link ones also switch a loader that the spinner follows. When the
 * home is shown, leftover timer notifications are sorted out, differently for the demo and for a
 * signed-in person.
 */
import { concat, defer, NEVER } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { translate } from '@/app/core/translate';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { PushLocalNotificationService } from '@/app/frame/notifications/PushLocalNotificationService';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { underSpinner } from '../configuration/underSpinner';
import { utilsSlice } from '@/services/state/utilsSlice';
import { DeviceSensorServiceModule } from './DeviceSensorServiceModule';
import { navDeepLink } from '../deep-links/navDeepLink';
import { cancelForeignNotices, cancelOwnNotices } from './timerNotices';

const { actions } = utilsSlice;
/**
 * Asked for at each use, so no instance is created or held on to while the module loads.
 */
const permissions = () => PermissionsService.getInstance();

const RESUME_MESSAGE = 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE_GOODNIGHT.RESUME_CYCLE_NOTIFICATION_MESSAGE';

/** What the phone does for the app: settings screens, position, motion, and the link that launched it. */
export const deviceEpics = [
  defineEpic('openSettingsEpic', actions.openSettings, 'latest', () => silently(permissions().openSettings()), {
    failureText: 'could not open app settings',
  }),
  defineEpic(
    'openWifiSettingsEpic',
    actions.openWifiSettings,
    'latest',
    () => silently(permissions().openWifiSettings()),
    { failureText: 'could not open wifi settings' },
  ),
  defineEpic(
    'openLocationSettingsEpic',
    actions.openLocationSettings,
    'latest',
    () => silently(permissions().openLocationSettings()),
    { failureText: 'could not open location settings' },
  ),

  defineEpic(
    'openDeeplinkBackgroundEpic',
    actions.openDeeplinkBackground,
    'latest',
    ({ payload }) => {
      // The loader is taken down after the link has been followed, and by `onFailure` if that
      // throws. The spinner below never ends by itself before the session does, so both ways out
      // need it.
      navDeepLink(payload);
      return [actions.setDeepLinkLoader(false)];
    },
    { onFailure: () => [actions.setDeepLinkLoader(false)] },
  ),

  defineEpic('deepLinkSpinner', actions.setDeepLinkLoader, 'latest', (_, state) =>
    utilsSlice.selectors.isHandlingLaunchLink(state) ? underSpinner(untilSessionEnds(NEVER)) : [],
  ),

  defineEpic(
    'getAccelerometerDataEpic',
    actions.startAccelerometer,
    'latest',
    ({ payload: { macAddress, wakeUpTime, startsIn } }) => {
      const sensor = DeviceSensorServiceModule.getInstance();
      // Has to come before `startListening`, which builds the notification's id, date and text
      // from what is set here.
      sensor.initialize(macAddress, wakeUpTime, translate(RESUME_MESSAGE), startsIn);
      return silently(sensor.startListening());
    },
  ),
  defineEpic(
    'stopAccelerometerListeningEpic',
    actions.stopAccelerometerListening,
    'inTurn',
    ({ payload: macAddress }) => silently(DeviceSensorServiceModule.getInstance().stopReminding(macAddress)),
    { failureText: 'Uncaught error in stop-accelerometer-listening epic:' },
  ),

  /** Nobody is called to the tea of the person before them, nor after the demo to that of the demo. */
  defineEpic('cancelTimerNotices', sessionSlice.actions.homeShown, 'latest', (_, state) => {
    // Renewing starts in both cases, but only a person's clean-up waits for it, since a
    // notification cancelled earlier would come back. In the demo nothing is cancelled until the
    // session ends; `defer` makes sure that the list of ids is read only then and includes the
    // timers set meanwhile.
    const renewed = PushLocalNotificationService.getInstance().renewNotifications();
    return demoSlice.selectors.getIsDemoMode(state)
      ? concat(
          untilSessionEnds(NEVER),
          defer(() => silently(cancelOwnNotices())),
        )
      : silently(renewed.then(cancelForeignNotices));
  }),
];
