import { useSendCommand } from '@/appliances/hooks/useSendCommand';
import { useStart } from '@/appliances/hooks/useStart';
import type { CommandDetails } from '@/appliances/model/CommandOrder';

/** Starts a program of the open appliance. This dashboard knows no family, and so has nothing to ask. */
export function usePlainStart(onSent?: () => void) {
  const send = useSendCommand();
  return useStart({
    send(details: CommandDetails) {
      send('startProgram', details);
      onSent?.();
    },
  });
}
