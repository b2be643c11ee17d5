import { PlaftormWashing } from './PlaftormWashing';

/** How a dryer dries, as the model's attribute `structure` names it. */
export const TdDryingTechnology = {
  CONDENSED: 'thermicCondensed',
  HYBRID: 'hybrid',
  HEAT_PUMP: 'heatpump',
  THERMIC_VENTED: 'thermicVented',
  VENTED: 'vented',
} as const;

export const TdDryingLevels = {
  IRON: 'Iron dry',
  EXTRA: 'Extra Dry',
  CUPBOARD: 'Cupboard dry',
  NO_IRON: 'Dry no iron',
} as const;

const technologyCodes: Record<string, string | undefined> = {
  [TdDryingTechnology.CONDENSED]: 'COND',
  [TdDryingTechnology.HYBRID]: 'HY',
  [TdDryingTechnology.HEAT_PUMP]: 'HP',
  [TdDryingTechnology.THERMIC_VENTED]: 'VENT',
  [TdDryingTechnology.VENTED]: 'VENT',
};

/** The service compares these texts as they are, the stray brace included. */
const levelTexts: Record<string, string | undefined> = {
  [TdDryingLevels.IRON]: 'Iron (12% 12%)',
  [TdDryingLevels.EXTRA]: 'Bone (-6% -2%)',
  [TdDryingLevels.CUPBOARD]: 'Store (-3% 0%)}',
  [TdDryingLevels.NO_IRON]: 'Hang (0% 2%)',
};

export interface SnapAndDryChoice {
  platform?: string;
  fabric?: string;
  dryingTechnology?: string;
  dryingLevel?: string;
  nominalLoad?: string | number;
  spinSpeed?: string | number;
}

/** The person's choices in the words of the drying service. */
export const snapAndDryQuery = ({ platform, fabric, dryingTechnology, dryingLevel, ...load }: SnapAndDryChoice) => ({
  platform: platform?.toUpperCase(),
  fabric: fabric?.toLowerCase(),
  dryingTechnology:
    platform === PlaftormWashing.VQP
      ? technologyCodes[TdDryingTechnology.HEAT_PUMP]
      : technologyCodes[dryingTechnology ?? ''],
  dryingLevel: levelTexts[dryingLevel ?? ''],
  nominalLoad: load.nominalLoad,
  spinSpeed: load.spinSpeed,
});
