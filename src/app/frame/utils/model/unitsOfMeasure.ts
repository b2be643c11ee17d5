export const PhysicalName = { mass: 'mass' } as const;
export type PhysicalName = (typeof PhysicalName)[keyof typeof PhysicalName];

export const UnitName = { g: 'gram', kg: 'kilogram', lb: 'pound', oz: 'ounce' } as const;
/** `w` is watts. */
export const UnitSymbol = { g: 'g', kg: 'kg', lb: 'lb', oz: 'oz', w: 'w' } as const;

export interface UnitOfMeasure {
  id: string;
  physicalName: PhysicalName;
  unitName: string;
  symbol: string;
  selected?: boolean;
}

const massUnit = (unit: keyof typeof UnitName, selected = false): UnitOfMeasure => ({
  id: `${PhysicalName.mass}-${UnitSymbol[unit]}`,
  physicalName: PhysicalName.mass,
  unitName: UnitName[unit],
  symbol: UnitSymbol[unit],
  selected,
});

/** What can be measured, in the unit that holds until the person chooses. */
export const availableUM: readonly UnitOfMeasure[] = [
  { id: 'mass', physicalName: PhysicalName.mass, unitName: UnitName.kg, symbol: UnitSymbol.kg },
];
export const otherUM: Readonly<Record<PhysicalName, readonly UnitOfMeasure[]>> = {
  mass: [massUnit('kg', true), massUnit('lb'), massUnit('oz')],
};

/** The units from which the person can choose. */
export const getOtherUMByPhysicalQuantity = (name: string): readonly UnitOfMeasure[] | undefined =>
  otherUM[name as PhysicalName];
