import { useSendCommand } from '@/appliances/hooks/useSendCommand';
import { useStart } from '@/appliances/hooks/useStart';
import type { CommandDetails } from '@/appliances/model/CommandOrder';

/** Starts a program of the active appliance without questions, as the general dashboard has none for its type. */
export function usePlainStart(onSent?: () => void) {
  const send = useSendCommand();
  return useStart({
    send(details: CommandDetails) {
      send('startProgram', details);
      onSent?.();
    },
  });
}
