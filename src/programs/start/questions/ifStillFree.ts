import { translate } from '@/app/core/translate';
import { CANCEL, type Asking } from '@/appliances/start/askInTurn';
import { getStartObstacle } from '../state/getStartObstacle';

/** Comes last: while the others were open, somebody may have started the appliance by hand. */
export function ifStillFree<Start>(start: Start, { macAddress, getState, tellReason }: Asking) {
  const busy = getStartObstacle(getState(), macAddress);
  if (!busy) return start;
  tellReason(translate(busy));
  return CANCEL;
}
