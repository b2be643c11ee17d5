import type { Appliance } from '@/appliances/model/Appliance';

type Hob = Pick<Appliance, 'lastShadow'> & { zone?: number | string };

/** Whether the time of the first zone with a program is over. Always true without `isChecked`. */
export function isActivityEndedCheck(hob: Hob | undefined, isChecked = false) {
  const count = Number(hob?.zone);
  if (!isChecked || !Number.isInteger(count)) return true;
  const read = (stem: 'prCode' | 'remainingTimeHH' | 'remainingTimeMM', zone: number) =>
    hob?.lastShadow?.parameters?.[`${stem}Z${zone}`]?.parNewVal;
  const zones = Array.from({ length: count }, (_, place) => place + 1);
  const zone = zones.find((each) => !['', '0'].includes(read('prCode', each) ?? ''));
  return zone === undefined || (read('remainingTimeMM', zone) === '0' && !Number(read('remainingTimeHH', zone)));
}
