import { reloadAppAsync } from 'expo';
import { getCalendars } from 'expo-localization';
import { logger } from '@/app/core/logger';
import { appState } from '../app-state/appState';
import { backgroundWork } from '../background-work/backgroundWork';

const zone = () => getCalendars()[0].timeZone;

/** The script engine keeps the time zone in which it was started, so in another one the app starts anew. */
export function followTimeZone() {
  const known = zone();
  appState.subscribe((isActive) => {
    if (!isActive || zone() === known || backgroundWork.isUnderWay()) return;
    reloadAppAsync('new time zone').catch((error: unknown) => logger.warn('[time zone]', error));
  });
}
