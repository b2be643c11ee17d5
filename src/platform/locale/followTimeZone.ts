import { reloadAppAsync } from 'expo';
import { getCalendars } from 'expo-localization';
import { logger } from '@/app/core/logger';
import { offsetIn } from '@/app/core/timeZone';
import { appState } from '../app-state/appState';
import { backgroundWork } from '../background-work/backgroundWork';

const zone = () => getCalendars()[0].timeZone ?? '';

/** Whether clocks show the same in both all year, as in Berlin and Paris. */
function areAlike(one: string, other: string) {
  const year = new Date().getUTCFullYear();
  const months = Array.from({ length: 12 }, (_, month) => Date.UTC(year, month));
  const offsets = (name: string) => months.map((instant) => offsetIn(name, instant) ?? name).join();
  return one === other || offsets(one) === offsets(other);
}

/**
 * The script engine keeps the time zone in which it was started, so where clocks show another time the app starts anew.
 */
export function followTimeZone() {
  let known = zone();
  appState.subscribe((isActive) => {
    if (!isActive || backgroundWork.isUnderWay()) return;
    if (areAlike(known, zone())) known = zone();
    else reloadAppAsync('new time zone').catch((error: unknown) => logger.warn('[time zone]', error));
  });
}
