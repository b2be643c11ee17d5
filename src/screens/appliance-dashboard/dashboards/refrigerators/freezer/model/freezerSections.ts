/*
 * Builds the dashboard card of a freezer. A contents-only appliance gets two inventory rows and no
 * controls. Otherwise the upright layout is the basis, and for a freezer with two zones its
 * control rows are redirected to the selected zone.
 */
import { translate } from '@/app/core/translate';
import type { RefrigeratorStatus } from '../../model/RefrigeratorStatus';
import type { RefrigeratorZone } from '../../model/RefrigeratorZone';
import { getTempSel } from '../../model/getTempSel';
import type { InventorySubType, ZoneRow, ZoneSection } from '../../model/ZoneSection';
import { getDatasourceUpright } from '../../model/zoneSources';

const inventory = (subType: InventorySubType, title: string): ZoneRow => ({
  zone: 'freezer',
  type: 'INVENTORY',
  subType,
  title: translate(title),
  description: true,
});

/** The card of a freezer without a connection. */
export const getDatasourceFRE = (): ZoneSection => ({
  zone: 'freezer',
  title: translate('REF.ZONES.FREEZER'),
  data: [
    inventory('INVENTORY_CHECK', 'REF.INVENTORY.INVENTORY_CHECK'),
    inventory('INVENTORY_EXPIRATION', 'REF.INVENTORY.EXPIRATION_CHECK'),
  ],
});

/**
 * The tuple type guarantees at least one zone, so a caller can take the first without a check.
 */
export const zonesOfFreezer = ({ isPremium }: RefrigeratorStatus): readonly [RefrigeratorZone, ...RefrigeratorZone[]] =>
  isPremium ? ['upper', 'lower'] : ['freezer'];

/** A freezer has a single card. With two zones it controls the selected one, but shows the food of both. */
export function freezerSectionOf(status: RefrigeratorStatus, zone: RefrigeratorZone): ZoneSection {
  if (status.isContentsOnlyRef) return getDatasourceFRE();
  const section = getDatasourceUpright(status.brand, status.isPremium, false);
  if (!status.isPremium) return section;
  // Copies the row for the selected zone. A row with a temperature parameter gets that zone's,
  // such as tempSelLZ for 'lower'; a row without one stays without.
  const ofZone = (row: ZoneRow) => ({ ...row, zone, keyParam: row.keyParam && getTempSel(zone) });
  // Inventory rows keep their original zone, which is why the food list doesn't change with the
  // selection.
  return { ...section, data: section.data.map((row) => (row.type === 'INVENTORY' ? row : ofZone(row))) };
}
