import { useRef, useState } from 'react';
import { translate } from '@/app/core/translate';
import { QuestionDialog } from '../question-dialog/QuestionDialog';
import { useLeaveGuard } from './useLeaveGuard';

/** The question before something that was entered is lost: draw `question`, and pass `ask` what leaves the page. */
export function useLeaveQuestion(description = translate('HUBS.APPLIANCES.WITHOUT_SAVING_DESC')) {
  const [isAsking, setIsAsking] = useState(false);
  const heldBack = useRef<() => void>(undefined);
  const ask = (leave: () => void) => {
    heldBack.current = leave;
    setIsAsking(true);
  };
  const answer = (mayLeave: boolean) => {
    const leave = heldBack.current;
    heldBack.current = undefined;
    setIsAsking(false);
    if (mayLeave) leave?.();
  };
  const question = (
    <QuestionDialog
      isVisible={isAsking}
      title={translate('HUBS.APPLIANCES.UNSAVED_CHANGES')}
      description={description}
      button={{ label: translate('GLOBALS.GENERAL.YES_QUIT') }}
      cancelLabel={translate('BLOCKS.DRAFT.STAY')}
      onAnswer={answer}
    />
  );
  return { ask, question };
}

/** For a form that isn't a `DraftPage`: draw it beside the form, and it asks before what was entered is lost. */
export function LeaveQuestion({ isChanged }: { isChanged: boolean }) {
  const { ask, question } = useLeaveQuestion();
  useLeaveGuard(isChanged, ask);
  return question;
}
