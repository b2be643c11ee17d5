import type { Appliance } from '../Appliance';
import { getApplianceStatus, type TypeData } from './getApplianceStatus';

/** The phase by the appliance's own report, whatever command is under way. */
export const reportedPhaseOf = (appliance: TypeData & Pick<Appliance, 'lastShadow'>) =>
  getApplianceStatus(undefined, appliance.lastShadow?.parameters ?? {}, appliance);
