import { endpoints } from './endpoint';
import { get } from './rows';

/** The tank pass, which sends detergent for washing machines that dose it themselves. */
export const dosivantEndpoints = endpoints({
  enrollDosivantSubscription: get<(serialNumber: string, sfUserId: string) => { payload: unknown }>(
    'serial-number/:serialNumber/subscription?sfUserId=:sfUserId',
  ),
  retrieveDosivantMaxTanksLevel: get<(firmwareName: string) => { payload: unknown }>(
    'max-tanks-level?firmwareName=:firmwareName',
  ),
});
