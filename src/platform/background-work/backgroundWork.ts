import BackgroundService from 'react-native-background-actions';
import { logger } from '@/app/core/logger';
import { appState } from '../app-state/appState';
import { IS_IOS } from '../platformFlags';
import type { BackgroundWork } from './types';

/** Also in `app.json`, for the other notifications. */
const BRAND_COLOUR = '#0A648B';

const works = new Set<object>();
/** All works share one service. */
let endService: (() => void) | undefined;

/** Android's service. Elsewhere a Bluetooth connection wakes the app by itself. */
function startService({ title, text }: { title: string; text: string }) {
  let finish = () => {};
  const finished = new Promise<void>((resolve) => (finish = resolve));
  // The library stops the service when this task ends. It only begins with the service: stopping one that is still being
  // started ends the app.
  BackgroundService.start(() => finished, {
    taskName: 'kuv-background-work',
    taskTitle: title,
    taskDesc: text,
    taskIcon: { name: 'notification_icon', type: 'drawable' },
    color: BRAND_COLOUR,
    foregroundServiceType: ['connectedDevice'],
  }).catch((error: unknown) => logger.warn('[background work] refused', error));
  return finish;
}

/** Android refuses a service that is started in the background. */
function inForeground(start: () => () => void) {
  if (appState.isActive()) return start();
  let end = appState.subscribe((isActive) => {
    if (!isActive) return;
    end();
    end = start();
  });
  return () => end();
}

export const backgroundWork: BackgroundWork = {
  begin(notice) {
    works.add(notice);
    if (!IS_IOS) endService ??= inForeground(() => startService(notice));
    return () => {
      works.delete(notice);
      // Another work may begin at once. It keeps the service: Android ends an app that stops one while starting the next.
      queueMicrotask(() => {
        if (works.size > 0) return;
        endService?.();
        endService = undefined;
      });
    };
  },
  isUnderWay: () => works.size > 0,
};
