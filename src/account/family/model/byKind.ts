import type { Appliance } from '@/appliances/model/Appliance';
import { applianceKinds } from './applianceKinds';

const placeOf = ({ applianceTypeName }: Appliance) => {
  const place = applianceKinds.findIndex(({ type }) => type === applianceTypeName);
  return place < 0 ? applianceKinds.length : place;
};

/** Sorts appliances by the table of kinds; all others come last. */
export const byKind = (appliances: readonly Appliance[]): Appliance[] =>
  [...appliances].sort((a, b) => placeOf(a) - placeOf(b));
