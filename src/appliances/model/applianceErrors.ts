import type { Appliance } from './Appliance';
import { isTV, isWH } from './ApplianceType';
import type { ParameterName } from './ParameterName';
import { WHSeries } from './series';

type Reporting = Pick<Appliance, 'lastShadow'> | undefined;

const NO_ERROR = new Set<string | undefined>([undefined, '', '0', '00']);
const errorValues = ['errors', 'error', 'errorZ1', 'errorZ2', 'errorZ3', 'errorZ4'] as const;
const anodeValues = ['anodeCommunicationStatus', 'anodeLowLevelIndicate'] as const;

const valueOf = (appliance: Reporting, name: ParameterName) => appliance?.lastShadow?.parameters?.[name]?.parNewVal;

/** Whether a reported code is an error. */
export const isError = (code: string | undefined) => !NO_ERROR.has(code);

/** The reported error as a hexadecimal string; "00" when there is none. */
export const getErrorCode = (appliance: Reporting) =>
  errorValues.map((name) => valueOf(appliance, name)).find(isError) ?? '00';

/** All reported errors, of the appliance and of its zones, without duplicates. */
export const getAllErrorCodes = (appliance: Reporting) => [
  ...new Set(errorValues.map((name) => valueOf(appliance, name) ?? '').filter(isError)),
];

export function isInError(appliance: Appliance): boolean {
  const { applianceTypeName, series, connectionStatus } = appliance;
  if (isTV(applianceTypeName)) return connectionStatus?.category !== 'CONNECTED';
  const hasAnode = isWH(applianceTypeName) && series === WHSeries.UB5;
  return (hasAnode && anodeValues.some((name) => valueOf(appliance, name) === '1')) || isError(getErrorCode(appliance));
}
