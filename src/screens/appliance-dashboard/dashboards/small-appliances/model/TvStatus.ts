/*
 * Derives a TV's state from its connection and the parameters in its last shadow. A missing TV
 * counts as not connected, and so as not working.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import { parameterOf } from '@/appliances/model/parameterOf';
import { members } from '@/appliances/model/phases/members';

export const TvStatus = members('OFF', 'ON', 'STAND_BY', 'WORKING', 'ERROR');
export type TvStatus = keyof typeof TvStatus;

type Tv = Pick<Appliance, 'connectionStatus' | 'lastShadow'> | undefined;

export const isTvConnected = (tv: Tv) => tv?.connectionStatus?.category === 'CONNECTED';

export function getTvStatus(tv: Tv): { status: TvStatus } {
  const value = (name: string) => parameterOf(tv?.lastShadow?.parameters, name)?.parNewVal;
  const error = value('errors') ?? value('error') ?? '';
  // Zeros alone mean no error: "000" passes, "010" gives `ERROR`. This is tested before the
  // connection, so a disconnected TV with an error in its last shadow is `ERROR` and not `OFF`.
  if (!/^0*$/.test(error)) return { status: TvStatus.ERROR };
  if (!isTvConnected(tv)) return { status: TvStatus.OFF };
  // Only '0' means stand-by; a missing switch value counts as `WORKING`.
  return { status: value('onOffStatus') === '0' ? TvStatus.STAND_BY : TvStatus.WORKING };
}

/** A TV that doesn't report an `applianceStatus` is taken by its switch. */
export function isTvWorking(tv: Tv) {
  const parameters = tv?.lastShadow?.parameters;
  return (
    isTvConnected(tv) && (parameterOf(parameters, 'applianceStatus') ?? parameters?.onOffStatus)?.parNewVal === '1'
  );
}
