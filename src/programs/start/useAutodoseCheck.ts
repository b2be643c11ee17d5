import { useStart } from '@/appliances/hooks/useStart';
import type { ProgramCommand } from '@/programs/engine/model/ProgramCommand';
import type { ProgramStart } from './model/ProgramStart';
import { showAutodoseExhausted } from './questions/showAutodoseExhausted';

/** Before a program is scheduled: warns of a tank that is low, and goes on unless the person wants to refill it. */
export function useAutodoseCheck(goOn: (selected: ProgramCommand) => void) {
  const { start } = useStart<ProgramStart>({
    questions: [showAutodoseExhausted],
    send: ({ selected }) => goOn(selected),
  });
  return (selected: ProgramCommand) => start({ selected });
}
