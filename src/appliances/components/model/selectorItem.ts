import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import { isContentsOnly, type Appliance } from '../../model/Appliance';
import type { ApplianceCommands } from '../../model/ApplianceCommands';
import { isInError } from '../../model/applianceErrors';
import { getApplianceLabel, typeToFullTypeName } from '../../model/applianceNames';
import { isLC, isTV } from '../../model/ApplianceType';
import { isConnected } from '../../model/isConnected';
import { remoteCtrlOn } from '../../model/phases/remoteControl';
import type { StatusItem } from './getActivityColor';

/** One row of the appliance selector. */
export interface SelectorItem extends StatusItem {
  id: string;
  label: string;
  /** Empty for one without a brand. */
  brand: string;
  enrollmentDate?: string;
  series?: string;
}

interface Home {
  isDemoMode: boolean;
  commands: Readonly<Record<string, ApplianceCommands | undefined>>;
}

function labelOf(appliance: Appliance, commands: ApplianceCommands | undefined): string {
  const { nickName, applianceTypeName, unitName } = appliance;
  const isUnit = isLC(applianceTypeName) && !nickName?.trim();
  return isUnit ? typeToFullTypeName(applianceTypeName, { unitName }) : getApplianceLabel(appliance, commands);
}

/** An appliance as the selector shows it. Of a laundry centre without a name it also tells the unit. */
export function toSelectorItem(appliance: Appliance, { isDemoMode, commands }: Home): SelectorItem {
  const { macAddress, id = '', applianceTypeName, connectivity, lastShadow } = appliance;
  return {
    id: isDemoMode ? applianceTypeName : macAddress || id,
    label: labelOf(appliance, commands[macAddress]),
    brand: capitalizeFirstLetter(appliance.brand),
    online: isTV(applianceTypeName) || isConnected(appliance) || connectivity === false,
    enrollmentDate: appliance.enrollmentDate,
    applianceTypeName,
    series: appliance.series,
    hasOnOffStatus: !isContentsOnly(appliance),
    isInError: isInError(appliance),
    RCOn: lastShadow?.parameters?.remoteCtrValid ? remoteCtrlOn(appliance, commands) : true,
  };
}

/** Appliances of one kind behind one row. */
export interface SelectorGroup {
  /** "AC_GROUP", or "SP" for the probes. */
  applianceTypeName: string;
  applianceGroupNumber: number;
  appliancesId: string[];
}

/** Two air conditioners or more are one row, and so are the probes. */
export function selectorGroups(appliances: readonly Appliance[]): SelectorGroup[] {
  const idsOf = (type: string) =>
    appliances
      .filter(({ applianceTypeName }) => applianceTypeName === type)
      .map(({ macAddress, id = '' }) => macAddress || id);
  const groups = [
    { applianceTypeName: 'AC_GROUP', appliancesId: idsOf('AC'), least: 2 },
    { applianceTypeName: 'SP', appliancesId: idsOf('SP'), least: 1 },
  ];
  return groups.flatMap(({ least, ...group }) =>
    group.appliancesId.length >= least ? [{ ...group, applianceGroupNumber: group.appliancesId.length }] : [],
  );
}
