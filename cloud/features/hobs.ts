/*
 * Watches the status of connected hobs and sends an end-of-cycle notice when a cooking zone's
 * program code falls to 0, unless its program was started with the alarm off.
 */
import { zoneOf } from '@/appliances/demo/simulations/hobZones';
import { sampleNotice } from '@/services/clients/sampleNotices';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Feature } from '../Feature';
import { sendNotice } from '../notices/sendNotice';

/** Whether the program that has ended on this zone was started with an alarm. That is the default. */
function hasAlarm({ history }: HomeAppliance, zone: number, prCode: string | undefined) {
  // A start command that names no zone counts for any zone.
  const start = history.find(({ command }) => {
    const parameters = command?.parameters ?? {};
    return parameters.prCode === prCode && (zoneOf(parameters) ?? zone) === zone;
  });
  // Without a matching start this is true as well.
  return start?.command?.ancillaryParameters?.alarm !== '0';
}

/** Sends a notice for each cooking zone that ends. */
export const feature: Feature = (cloud) => ({
  listens: {
    statusChanged(hob, changes) {
      if (hob.record.applianceTypeName !== 'IH' || !hob.isConnected) return;
      for (const { parName, parOldVal, parNewVal } of changes) {
        const zone = Number(/^prCodeZ(\d)$/.exec(parName)?.[1]);
        // `prCodeZ2` going from `5` to `0` ends zone 2. Other parameter names make `zone` NaN,
        // which fails the first test.
        const hasEnded = zone > 0 && Number(parOldVal) > 0 && parNewVal === '0';
        if (hasEnded && hasAlarm(hob, zone, parOldVal))
          sendNotice(
            cloud,
            hob,
            {
              ...sampleNotice('cooked', hob.macAddress),
              type: 'END_CYCLE_CLASSIC_IH',
              message: 'NOTICES.COOK.ZONE_DONE',
            },
            'endOfCycle',
          );
      }
    },
  },
});
