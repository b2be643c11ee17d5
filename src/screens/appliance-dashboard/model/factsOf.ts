import { dayText } from '@/app/core/dates';
import { timeOf } from '@/app/core/timeOf';
import type { Appliance } from '@/appliances/model/Appliance';
import { typeToFullTypeName } from '@/appliances/model/applianceNames';

export const brandLabel = (text = '') => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** Facts about an appliance, as pairs of text key and value. Unknown ones are left out. */
export function factsOf(appliance: Appliance, today: Date): [title: string, value: string][] {
  const { applianceTypeName, seriesVersion, brand, modelName, serialNumber, code, enrollmentDate } = appliance;
  const facts: [string, string | undefined][] = [
    ['TYPE', typeToFullTypeName(applianceTypeName, { seriesVersion })],
    ['BRAND', brandLabel(brand)],
    ['MODEL', modelName],
    ['SERIAL_NUMBER', serialNumber],
    ['PRODUCT_CODE', code],
    ['ADDED', dayText(enrollmentDate, today)],
  ];
  return facts.flatMap(([name, value]) => (value ? [[`APPLIANCE_DASHBOARD.FACT.${name}`, value]] : []));
}

/** When the appliance last sent a message, ISO 8601. */
export const lastHeardOf = ({ lastShadow }: Appliance): string | undefined =>
  Object.values(lastShadow?.parameters ?? {})
    .map((parameter) => parameter?.lastUpdate ?? '')
    .sort()
    .at(-1);

/** When the appliance was last known to be connected. It need not have reported anything before its connection ended. */
export const lastOnlineOf = (appliance: Appliance) =>
  Math.max(appliance.connectionStatus?.at ?? 0, timeOf(lastHeardOf(appliance)) || 0) || undefined;
