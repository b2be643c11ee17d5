import type { Appliance, ShadowParameters } from '@/appliances/model/Appliance';
import { parameterOf } from '@/appliances/model/parameterOf';
import { members } from '@/appliances/model/phases/members';

export const TvStatus = members('OFF', 'ON', 'STAND_BY', 'WORKING', 'ERROR');
export type TvStatus = keyof typeof TvStatus;

type Tv = Pick<Appliance, 'connectionStatus' | 'lastShadow'> | undefined;

export const isTvConnected = (tv: Tv) => tv?.connectionStatus?.category === 'CONNECTED';

/** The values by parameter name. Missing ones are empty strings. */
export const getTvShadowParameters = (parameters: ShadowParameters): Partial<Record<string, string>> =>
  Object.fromEntries(Object.entries(parameters).map(([name, entry]) => [name, entry?.parNewVal || '']));

/** A fault has priority over any other status. Every code except "00" is a fault. */
export function getTvStatus(onOffStatus: string, errors: string, isConnected: boolean): TvStatus {
  if (errors !== '' && errors !== '00') return TvStatus.ERROR;
  if (!isConnected) return TvStatus.OFF;
  return onOffStatus === '0' ? TvStatus.STAND_BY : TvStatus.WORKING;
}

export function tvStatusOf(tv: Tv) {
  const { onOffStatus = '', errors = '' } = getTvShadowParameters(tv?.lastShadow?.parameters ?? {});
  return getTvStatus(onOffStatus, errors, isTvConnected(tv));
}

/** If a TV doesn't report `applianceStatus`, `onOffStatus` is used. */
export function isTvWorking(tv: Tv) {
  const parameters = tv?.lastShadow?.parameters;
  return (
    isTvConnected(tv) && (parameterOf(parameters, 'applianceStatus') ?? parameters?.onOffStatus)?.parNewVal === '1'
  );
}
