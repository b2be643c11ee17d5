import { translate } from '@/app/core/translate';
import { useSendCommand } from '@/appliances/hooks/useSendCommand';
import { useStart } from '@/appliances/hooks/useStart';
import type { CommandDetails } from '@/appliances/model/CommandOrder';
import { CANCEL, type Asking } from '@/appliances/start/askInTurn';
import { isUpdating } from '@/screens/enrollment/state/campaigns';

function ifNotUpdating(start: CommandDetails, { macAddress, getState, tellReason }: Asking) {
  if (!isUpdating(getState(), macAddress)) return start;
  tellReason(translate('WASHING_CMD&CTRL.UPDATING_FIRMWARE_STATUS.DESC'));
  return CANCEL;
}

/** Starts a program of the active appliance without questions, as the general dashboard has none for its type. */
export function usePlainStart(onSent?: () => void) {
  const send = useSendCommand();
  return useStart({
    questions: [ifNotUpdating],
    send(details: CommandDetails) {
      send('startProgram', details);
      onSent?.();
    },
  });
}
