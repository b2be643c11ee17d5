import { translate } from '@/app/core/translate';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import type { Appliance } from '../../model/Appliance';
import { mapApplianceAttributes, type ApplianceCommands } from '../../model/ApplianceCommands';
import { isInError } from '../../model/applianceErrors';
import { mapApplianceIdToDesc, typeToFullTypeName } from '../../model/applianceNames';
import { isLC, isTV } from '../../model/ApplianceType';
import { isConnected } from '../../model/isConnected';
import { isDomesticWaterTank } from '../../model/isDomesticWaterTank';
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

function labelOf(appliance: Appliance, commands: Home['commands']): string {
  const { macAddress, nickName, applianceTypeName, seriesVersion, unitName, modelName } = appliance;
  if (nickName && !isLC(applianceTypeName)) return nickName;
  const attributes = mapApplianceAttributes(commands[macAddress]?.applianceModel?.attributes);
  const isHotWaterTank = isDomesticWaterTank(attributes);
  return (
    typeToFullTypeName(applianceTypeName, { seriesVersion, unitName, isHotWaterTank }) ||
    modelName ||
    translate(mapApplianceIdToDesc(applianceTypeName))
  );
}

/** An appliance as the selector shows it. */
export function toSelectorItem(appliance: Appliance, { isDemoMode, commands }: Home): SelectorItem {
  const { macAddress, id = '', applianceTypeName, connectivity, lastShadow } = appliance;
  return {
    id: isDemoMode ? applianceTypeName : macAddress || id,
    label: labelOf(appliance, commands),
    brand: capitalizeFirstLetter(appliance.brand),
    online: isTV(applianceTypeName) || isConnected(appliance) || connectivity === false,
    enrollmentDate: appliance.enrollmentDate,
    applianceTypeName,
    series: appliance.series,
    hasOnOffStatus: connectivity !== 'none',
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
