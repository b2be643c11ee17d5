/*
 * Names a receipt's file by day and appliance, without the white space and soft hyphens that an
 * appliance's name may contain.
 */
import { isoDay } from '@/app/core/dates';
import { getApplianceName } from '@/appliances/model/applianceNames';

/** "05-03-2026_WashingMachine.JPEG". */
export function receiptFileName(type: string | undefined, ending: string, today = new Date()): string {
  const [year, month, day] = isoDay(today).split('-');
  return `${day}-${month}-${year}_${getApplianceName(type).replaceAll(/[\s\u00AD]/g, '')}.${ending}`;
}
