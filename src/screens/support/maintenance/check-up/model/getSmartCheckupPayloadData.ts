import type { Appliance } from '@/appliances/model/Appliance';
import { isAC } from '@/appliances/model/ApplianceType';

type Checked = Partial<Pick<Appliance, 'applianceTypeName' | 'series' | 'seriesVersion'>>;

/** Which catalogue to ask for. Those of air conditioners go by the way they are installed. */
export function getSmartCheckupPayloadData(appliance?: Checked, installationType?: string) {
  const { applianceTypeName, series, seriesVersion } = appliance ?? {};
  const filteredByCategory = isAC(applianceTypeName);
  return filteredByCategory && installationType
    ? { series: installationType.toUpperCase(), filteredByCategory }
    : { series, seriesVersion, filteredByCategory };
}
