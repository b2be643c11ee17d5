/*
 * Provides sample garments with their care symbols, the rules that map such symbols to programs,
 * and ready-made advice for photos of mixed loads. A garment's symbols serve as keys of the rules,
 * so the spelling has to agree in both places.
 */
import type { GarmentLabel } from '../model/records/garmentRecords';
import type { CareRules, PhotoAdvice } from '../model/records/programAdvice';

/**
 * The id comes from the kind (COAT gives sample-coat), so two samples of one kind would share an
 * id. Symbols must be separated by single spaces, or empty entries appear.
 */
const garment = (kind: string, name: string, tags: string[], symbols: string): GarmentLabel => ({
  id: `sample-${kind.toLowerCase()}`,
  kind,
  name,
  tags,
  symbols: symbols.split(' '),
});

export const sampleGarments = [
  garment('COAT', 'Winter coat', ['Winter', 'Work'], 'NO_WASH NO_BLEACH NO_TUMBLE IRON_LOW DRY_CLEAN'),
  garment('DRESS', 'Silk dress', ['Evening'], 'WASH_30_GENTLE NO_BLEACH LINE_DRY IRON_LOW'),
  garment('SPORT', 'Running top', ['Sport'], 'WASH_30 NO_BLEACH TUMBLE_LOW NO_IRON NO_DRY_CLEAN'),
  garment('KNIT', 'Merino scarf', ['Winter'], 'HAND_WASH NO_BLEACH DRY_FLAT NO_IRON'),
  garment('TROUSERS', 'Blue jeans', ['Everyday'], 'WASH_40 NO_BLEACH TUMBLE_NORMAL IRON_MEDIUM'),
  garment('TOP', 'Cotton T-shirt', ['Everyday', 'Work'], 'WASH_60 OXYGEN_BLEACH TUMBLE_NORMAL IRON_HIGH'),
];

const wash = (name: string, temp: number, spinSpeed: number) => ({ prName: `PROGRAMS.WM_WD.${name}`, temp, spinSpeed });

/**
 * Symbols such as NO_WASH have no entry, so a lookup can find nothing.
 */
const washingRules: CareRules = {
  WASH_30: wash('MIXED', 30, 1000),
  WASH_40: wash('RESISTANT_COTTON', 40, 1200),
  WASH_60: wash('RESISTANT_COTTON', 60, 1400),
  WASH_95: wash('RESISTANT_COTTON', 90, 1400),
  WASH_40_MILD: wash('SYNTHETICS', 40, 800),
  WASH_30_GENTLE: wash('DELICATES', 30, 400),
  HAND_WASH: wash('WOOL_HAND_WASH', 20, 400),
};

const dryingRules: CareRules = {
  TUMBLE_NORMAL: { prName: 'PROGRAMS.TD.COTTON', dryLevel: 3 },
  TUMBLE_LOW: { prName: 'PROGRAMS.TD.DELICATES', dryLevel: 2 },
};

/**
 * An undefined type gets the washing rules too.
 */
export const careRulesOf = (applianceType: string | undefined) => (applianceType === 'TD' ? dryingRules : washingRules);

export const mixedLaundry: PhotoAdvice = { seen: 'MIXED_LAUNDRY', prName: 'MIXED' };

export const mixedDishes: PhotoAdvice = {
  seen: 'MIXED_DISHES',
  prName: 'PROGRAMS.DW.AUTO_CARE',
  functionalId: 2,
  tempRange: [50, 65],
  durationRange: [105, 160],
};
