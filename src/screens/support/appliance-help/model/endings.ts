import type { HelpEnding } from './HelpFlow';

/** One of the things that happen when a flow ends, in their order. */
export type EndStep =
  | 'back'
  | 'ask'
  | 'askAboutTank'
  | 'toDashboard'
  | 'toMaintenanceTab'
  | 'toMaintenance'
  | 'toHome'
  | 'recordCoilDust'
  | 'resetWaterFilter'
  | 'resetCounter'
  | 'completeClaim'
  | 'recordFirstTroubleshooting';

export interface Situation {
  ending: HelpEnding;
  applianceType: string;
  /** The maintenance page has led here. */
  hasCategory: boolean;
  /** A page of the appliance lies below the flow; it doesn't when a notice has opened it from the home. */
  isInAppliance: boolean;
  errorCodes: readonly string[];
  hasTroubleshotBefore: boolean;
}

/** An air conditioner asks with this code for its first maintenance. */
const FIRST_MAINTENANCE = '20000';

export function afterLastSlide({ ending, hasCategory }: Situation): EndStep[] {
  const own: { [Ending in HelpEnding]?: EndStep[] } = {
    maintenanceReturn: [hasCategory ? 'toMaintenanceTab' : 'back'],
    confirmation: [hasCategory ? 'ask' : 'back'],
    coilDust: ['recordCoilDust', 'back'],
    waterTank: ['askAboutTank'],
    waterFilter: ['resetWaterFilter'],
  };
  return own[ending] ?? ['ask'];
}

/** The person has said that it's done. */
export function afterConfirmation(situation: Situation): EndStep[] {
  const { ending, applianceType, hasCategory, isInAppliance, errorCodes, hasTroubleshotBefore } = situation;
  const isAirConditioner = applianceType === 'AC';
  if (ending === 'filterClaim') {
    if (isAirConditioner) return ['toMaintenance', 'completeClaim'];
    return [hasCategory ? 'back' : 'toDashboard', 'completeClaim'];
  }
  if (ending === 'troubleshooting') {
    const isFirst = isAirConditioner && !hasTroubleshotBefore && errorCodes.includes(FIRST_MAINTENANCE);
    return isFirst ? ['recordFirstTroubleshooting', 'toMaintenance'] : ['toDashboard'];
  }
  return ['resetCounter', isInAppliance ? 'toMaintenance' : 'toHome'];
}
