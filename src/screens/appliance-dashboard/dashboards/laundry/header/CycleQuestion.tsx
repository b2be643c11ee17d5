import { CommandQuestion } from '../../../components/CommandQuestion';
import type { CycleAction } from '../model/cycleActions';

interface Props {
  action: CycleAction;
  onConfirm: () => void;
  onClose: () => void;
}

export function CycleQuestion({ action: { question, mark, command }, ...answers }: Props) {
  const isStart = command === 'startProgram';
  return (
    <CommandQuestion
      texts={`LAUNDRY.ASK.${question}`}
      mark={mark}
      isHarmless={isStart}
      confirmTestID={isStart ? 'confirm-start-now' : 'confirm-stop'}
      {...answers}
    />
  );
}
