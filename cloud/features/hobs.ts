import { zoneOf } from '@/appliances/demo/simulations/hobZones';
import { sampleNotice } from '@/services/clients/sampleNotices';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Feature } from '../Feature';
import { sendNotice } from '../notices/sendNotice';

/** Whether the start of what has cooked on this zone asked for an alarm. Those that say nothing of it do. */
function hasAlarm({ history }: HomeAppliance, zone: number, prCode: string | undefined) {
  const start = history.find(({ command }) => {
    const parameters = command?.parameters ?? {};
    return parameters.prCode === prCode && (zoneOf(parameters) ?? zone) === zone;
  });
  return start?.command?.ancillaryParameters?.alarm !== '0';
}

/** A hob's zones end one by one, and each end is told. */
export const feature: Feature = (cloud) => ({
  listens: {
    statusChanged(hob, changes) {
      if (hob.record.applianceTypeName !== 'IH' || !hob.isConnected) return;
      for (const { parName, parOldVal, parNewVal } of changes) {
        const zone = Number(/^prCodeZ(\d)$/.exec(parName)?.[1]);
        const hasEnded = zone > 0 && Number(parOldVal) > 0 && parNewVal === '0';
        if (hasEnded && hasAlarm(hob, zone, parOldVal))
          sendNotice(
            cloud,
            hob,
            { ...sampleNotice('cooked', hob.macAddress), type: 'END_CYCLE_CLASSIC_IH' },
            'endOfCycle',
          );
      }
    },
  },
});
