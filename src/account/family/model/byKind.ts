import type { Appliance } from '@/appliances/model/Appliance';
import { applianceKinds } from './applianceKinds';

const placeOf = ({ applianceTypeName }: Appliance) => {
  const place = applianceKinds.findIndex(({ type }) => type === applianceTypeName);
  return place < 0 ? applianceKinds.length : place;
};

/** What stands in the table of kinds first, in its order, then everything else. */
export const byKind = (appliances: readonly Appliance[]): Appliance[] =>
  [...appliances].sort((a, b) => placeOf(a) - placeOf(b));
