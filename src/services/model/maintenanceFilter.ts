/*
 * Turns what is known of an appliance into the parameters of a query. Values are encoded,
 * upper-cased or replaced on the way, and those without content are left out at the end.
 */
import { ApplianceType } from '@/appliances/model/ApplianceType';
import { TdDryingTechnology } from '@/appliances/model/snapAndDryQuery';

export interface MaintenanceQuery {
  category: string;
  applianceType?: string;
  brand?: string;
  series?: string;
  seriesVersion?: string;
  drawerType?: string;
  installationType?: string;
  dryingTechnology?: string;
  tankPosition?: string;
  /** Only for an appliance with several units. */
  unitName?: string;
}

/**
 * Passes a missing text on as it is, since `encodeURIComponent(undefined)` would give the text
 * "undefined". "A B" becomes "A%20B" here, and a second encoding makes "A%2520B" of it.
 */
const encoded = (text?: string) => text && encodeURIComponent(text);

/** The filter for maintenance instructions. The service expects some values to be URL-encoded twice. */
export function maintenanceFilter({ category, applianceType, unitName, ...query }: MaintenanceQuery) {
  // Both types ask with the one value 'WM-WD'.
  const isWasher = applianceType === ApplianceType.WM || applianceType === ApplianceType.WD;
  // A unit named as the dryer counts as a heat pump, whatever technology the query gives.
  const filter = {
    category,
    applianceType: isWasher ? 'WM-WD' : applianceType,
    brand: query.brand,
    series: encoded(query.series),
    seriesVersion: query.seriesVersion,
    drawerType: encoded(query.drawerType),
    installationType: query.installationType?.toUpperCase(),
    dryingTechnology: unitName === ApplianceType.TD ? TdDryingTechnology.HEAT_PUMP : query.dryingTechnology,
    tankPosition: query.tankPosition,
  };
  // Drops undefined and empty texts alike.
  return Object.fromEntries(Object.entries(filter).filter(([, value]) => value));
}
