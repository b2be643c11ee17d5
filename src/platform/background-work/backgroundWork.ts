import BackgroundService from 'react-native-background-actions';
import { logger } from '@/app/core/logger';
import { appState } from '../app-state/appState';
import { IS_IOS } from '../platformFlags';
import type { BackgroundWork } from './types';

const works = new Set<object>();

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
    const end = IS_IOS ? () => {} : inForeground(() => startService(notice));
    return () => {
      works.delete(notice);
      end();
    };
  },
  isUnderWay: () => works.size > 0,
};
