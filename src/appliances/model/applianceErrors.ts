import type { Appliance } from './Appliance';
import { isTV, isWH } from './ApplianceType';
import type { ParameterName } from './ParameterName';
import { WHSeries } from './series';

type Reporting = Pick<Appliance, 'lastShadow'> | undefined;

const zones = ['errorZ1', 'errorZ2', 'errorZ3', 'errorZ4', 'errorZ5', 'errorZ6'] as const;
/** Those of a laundry centre's units have the unit's name as prefix. */
const errorValues = ['errors', 'error', 'WMerrors', 'TDerrors', ...zones] as const;
const anodeValues = ['anodeCommunicationStatus', 'anodeLowLevelIndicate'] as const;

const valueOf = (appliance: Reporting, name: ParameterName) => appliance?.lastShadow?.parameters?.[name]?.parNewVal;

/** Whether a reported code is an error. */
export const isError = (code: string | undefined) => !/^0*$/.test(code ?? '');

/** The reported error as a hexadecimal string; "00" when there is none. */
export const getErrorCode = (appliance: Reporting) =>
  errorValues.map((name) => valueOf(appliance, name)).find(isError) ?? '00';

/** All reported errors, of the appliance and of its zones, without duplicates; for a unit, without those of the other. */
export const getAllErrorCodes = (appliance: Reporting, unit = '') => {
  const names = errorValues.filter((name) => !unit || name.startsWith(unit) || !/^(WM|TD)/.test(name));
  return [...new Set(names.map((name) => valueOf(appliance, name) ?? '').filter(isError))];
};

/** The parameters in which a fault can be reported. */
export const faultValues: readonly ParameterName[] = [...errorValues, ...anodeValues];

export function hasFault(appliance: Pick<Appliance, 'applianceTypeName' | 'series' | 'lastShadow'>): boolean {
  // A TV's codes are decimal numbers.
  if (isTV(appliance.applianceTypeName)) return Number(getErrorCode(appliance)) > 0;
  const hasAnode = isWH(appliance.applianceTypeName) && appliance.series === WHSeries.UB5;
  return (hasAnode && anodeValues.some((name) => valueOf(appliance, name) === '1')) || isError(getErrorCode(appliance));
}

export const isInError = (appliance: Appliance): boolean =>
  isTV(appliance.applianceTypeName) ? appliance.connectionStatus?.category !== 'CONNECTED' : hasFault(appliance);
