import type { Appliance } from './Appliance';
import { isTV, isWH } from './ApplianceType';
import type { ParameterName } from './ParameterName';
import { WHSeries } from './series';

type Reporting = Pick<Appliance, 'lastShadow'> | undefined;

const NO_ERROR = new Set<string | undefined>([undefined, '', '0', '00']);
const errorValues = ['errors', 'error', 'errorZ1', 'errorZ2', 'errorZ3', 'errorZ4'] as const;
const anodeValues = ['anodeCommunicationStatus', 'anodeLowLevelIndicate'] as const;

const valueOf = (appliance: Reporting, name: ParameterName) => appliance?.lastShadow?.parameters?.[name]?.parNewVal;

/** Whether a code that an appliance reports stands for a fault. */
export const isError = (code: string | undefined) => !NO_ERROR.has(code);

/** The fault that an appliance reports, as hexadecimal text; "00" when there is none. */
export const getErrorCode = (appliance: Reporting) =>
  errorValues.map((name) => valueOf(appliance, name)).find(isError) ?? '00';

/** Every fault that it reports, of the whole and of its zones, each once. */
export const getAllErrorCodes = (appliance: Reporting) => [
  ...new Set(errorValues.map((name) => valueOf(appliance, name) ?? '').filter(isError)),
];

export function isInError(appliance: Appliance): boolean {
  const { applianceTypeName, series, connectionStatus } = appliance;
  if (isTV(applianceTypeName)) return connectionStatus?.category !== 'CONNECTED';
  const hasAnode = isWH(applianceTypeName) && series === WHSeries.UB5;
  return (hasAnode && anodeValues.some((name) => valueOf(appliance, name) === '1')) || isError(getErrorCode(appliance));
}
