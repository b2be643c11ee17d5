import type { HelpEnding } from './HelpFlow';

/** An action at the end of a flow. Several are run in order. */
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
  /** The flow was opened from the maintenance page. */
  hasCategory: boolean;
  /** The history has a page of the appliance below the flow. It has none if a notice opened the flow from the home. */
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

/** The actions after the person has confirmed that it's done. */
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
