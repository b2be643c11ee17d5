/*
 * Keeps one table of appliance kinds whose order is also the sorting order. byKind sorts a copy,
 * so the caller's list stays as it was, and appliances of the same kind keep their order among
 * themselves.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import type { GlyphName } from '@/media/icons/model/glyphs';

interface ApplianceKind {
  type: ApplianceType;
  nameKey: string;
  icon: GlyphName;
}

/** The appliances that a family shares most, in the order of the list. */
export const applianceKinds: readonly ApplianceKind[] = [
  { type: 'RVC', nameKey: 'RVC.name', icon: 'appliances-vacuum-robot' },
  { type: 'AC', nameKey: 'AC.name', icon: 'appliances-air-conditionair' },
  { type: 'WM', nameKey: 'WM.name', icon: 'appliances-washing-machine' },
  { type: 'WD', nameKey: 'WD.name', icon: 'appliances-washer-dryer' },
  { type: 'TD', nameKey: 'TD.name', icon: 'vokra317-wm-appliance' },
  { type: 'OV', nameKey: 'OV.name', icon: 'appliances-oven' },
  { type: 'AP', nameKey: 'AP.name', icon: 'air-purifier-fan' },
  { type: 'DW', nameKey: 'DW.name', icon: 'appliances-dishwasher' },
  { type: 'REF', nameKey: 'REF.name', icon: 'appliances-fridge' },
];

/**
 * The index in the table, so RVC gives 0 and REF gives 8. findIndex answers -1 for an unlisted
 * type, which would sort it first; the table's length, 9, puts it last instead.
 */
const placeOf = ({ applianceTypeName }: Appliance) => {
  const place = applianceKinds.findIndex(({ type }) => type === applianceTypeName);
  return place < 0 ? applianceKinds.length : place;
};

/** Sorts appliances by the table above; all others come last. */
export const byKind = (appliances: readonly Appliance[]): Appliance[] =>
  [...appliances].sort((a, b) => placeOf(a) - placeOf(b));
