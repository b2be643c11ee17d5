/*
 * Words the question that CycleButtons asks before an action, and hands both answers back
 * unchanged.
 */
import { translate } from '@/app/core/translate';
import { CommandQuestion } from '../../../components/CommandQuestion';
import type { CycleAction } from '../model/cycleActions';

interface Props {
  action: CycleAction;
  /** Stopping leaves hot laundry behind. That is always told. */
  isHot: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

/**
 * For hot laundry the mark is left out and the warning added, matching CycleButtons, which then
 * asks regardless of the mark.
 */
export function CycleQuestion({ action: { question, mark, command }, isHot, ...answers }: Props) {
  const isStart = command === 'startProgram';
  return (
    <CommandQuestion
      texts={`LAUNDRY.ASK.${question}`}
      mark={isHot ? undefined : mark}
      warning={isHot ? translate('LAUNDRY.HOT') : undefined}
      isHarmless={isStart}
      confirmTestID={isStart ? 'confirm-start-now' : 'confirm-stop'}
      {...answers}
    />
  );
}
