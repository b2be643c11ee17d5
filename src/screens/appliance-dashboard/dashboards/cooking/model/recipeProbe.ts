import { rootConfig } from '@/app/core/rootConfig';
import type { NamedValue, ShadowParameters } from '@/appliances/model/Appliance';
import type { ApplianceCommands, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { CookingSeriesVersion } from '@/appliances/model/series';
import type { Recipe } from '@/services/model/records/Recipe';
import { getObjectByKey } from './recipePrograms';

const WITHOUT_PROBE: readonly (string | undefined)[] = [CookingSeriesVersion.ZT4, CookingSeriesVersion.DUNEL];
const PHASES = [1, 2, 3, 4, 5];

/** Whether a recipe's page offers the probe. Each of the two flags can disable it. */
export function isWithProbe(
  isOven: boolean,
  isExcluded: boolean,
  isAlsoExcluded: boolean,
  seriesVersion: string | undefined,
  attributes: readonly NamedValue[] | undefined,
) {
  if (isExcluded) return false;
  if (isAlsoExcluded) return undefined;
  if (isOven) return !WITHOUT_PROBE.includes(seriesVersion) && !rootConfig.disableOvenProbe;
  return attributes?.some(({ parName, parValue }) => parName === 'probe' && parValue === '1');
}

/**
 * A wired probe counts as plugged in when it reports a temperature. A wireless one has to be paired and switched on.
 */
export function hasProbeActivated(
  isOffered: boolean | undefined,
  shadow: ShadowParameters | undefined,
  readsShadow: boolean,
  isPaired: boolean,
  isOn: boolean,
) {
  const temperature = shadow?.tempEmployedProbe1?.parNewVal;
  return !!isOffered && ((isPaired && isOn) || (readsShadow && !!temperature && temperature !== '0'));
}

export const isProbeFixedAndZero = (parameter: ParameterDefinition | undefined) =>
  parameter?.typology === 'fixed' && String(parameter.fixedValue) === '0';

/** Whether a hob can cook this program with the probe. */
export function checkProbeAvailability(
  commands: ApplianceCommands | undefined,
  record: Pick<Recipe, 'prName' | 'probe'> | undefined,
  hasProbe: boolean | undefined,
) {
  const parameters = getObjectByKey(commands?.startProgram, record?.prName)?.parameters;
  const neverReadsIt = PHASES.every((phase) =>
    isProbeFixedAndZero(parameters?.[`prPhase${phase}_tempSelEmployedProbe`]),
  );
  return !neverReadsIt && !!hasProbe && !!record?.probe;
}
