import { mapApplianceAttributes, type ApplianceModel } from '@/appliances/model/ApplianceCommands';

export const isHalfLoadOption = (name: string) => name === 'halfLoad' || name === 'halfLoadPro';

/** Which baskets get water. */
export const isDiverterLevelOption = (name: string) => name === 'diverterLevel';

export const BOTH_BASKETS = '6';

/** Such a dishwasher is told in which basket its half load is. */
export const hasHalfLoadProOption = (model: ApplianceModel | undefined) =>
  mapApplianceAttributes(model?.attributes).option?.includes('halfLoadPro') ?? false;
