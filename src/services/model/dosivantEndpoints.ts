import type { TankSubscription } from '@/appliances/model/tankPass';
import { endpoints, type Body } from './endpoint';
import { get, post } from './rows';

/** Millilitres, by the tank's letter. */
export type TankLevels = Readonly<Record<string, number | undefined>>;

/** The tank pass, which sends detergent for washing machines that dose it themselves. */
export const dosivantEndpoints = endpoints({
  /** The payload is an empty object if there is no subscription. */
  enrollDosivantSubscription: get<(serialNumber: string, sfUserId: string) => Body<TankSubscription>>(
    'serial-number/:serialNumber/subscription?sfUserId=:sfUserId',
  ),
  /** Starts to remove an appliance from the pass. */
  startDosivantDecouple: post<(serialNumber: string) => Body<unknown>>('serial-number/:serialNumber/decouple'),
  retrieveDosivantMaxTanksLevel: get<(firmwareName: string) => Body<TankLevels>>(
    'max-tanks-level?firmwareName=:firmwareName',
  ),
});
