import { use, useEffect, useRef } from 'react';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import type { ChangeAnswer } from '@/app/frame/sendChange';
import { failureText } from '../change/failureText';
import { NotSavedNote } from './NotSavedNote';
import type { Draft } from './useDraft';
import { useLeaveGuard } from './useLeaveGuard';
import { useLeaveQuestion } from './useLeaveQuestion';

interface DraftPageProps<Values> extends Omit<PageFrameProps, 'buttons'> {
  draft: Draft<Values>;
  /** Saves the values. It may also leave the page at once, or ask something first. */
  onSave: (values: Values) => void;
  saveLabel?: string;
  /** Why the draft can't be saved as it is. Needs to be a function if that depends on the time. */
  problem?: string | ((now: Date) => string | undefined);
  /** These three are what `useChange` returns. */
  isSaving?: boolean;
  /** The page can be left without a question, unless more has been changed meanwhile. */
  isSaved?: boolean;
  outcome?: ChangeAnswer;
  /** Also asks when the page is left before the response: if the cloud refuses, a long draft would be lost. */
  guardsWhileSaving?: boolean;
  /** Deletes the edited object, in the same way as `onSave` saves it. */
  removeButton?: ButtonRecord;
}

/**
 * A page whose changes only take effect when they are saved. Leaving it with unsaved changes shows a question first.
 */
export function DraftPage<Values>(props: DraftPageProps<Values>) {
  const { draft, onSave, saveLabel, problem, removeButton, guardsWhileSaving, children, ...others } = props;
  const { isSaving, isSaved, outcome, ...page } = others;
  const tellReason = use(TellReasonContext);
  const minute = usePresentMinute();
  const { ask, question } = useLeaveQuestion(outcome === null ? failureText(outcome) : undefined);
  /** The changes at the last press, and those that are saved. */
  const sent = useRef<Partial<Values>>(undefined);
  const saved = useRef<Partial<Values>>(undefined);
  useEffect(() => {
    if (isSaved) saved.current = sent.current;
  }, [isSaved]);

  useLeaveGuard(draft.isChanged, ask, {
    isOver() {
      const isUnderWay = isSaving && !guardsWhileSaving && sent.current === draft.changes;
      return isUnderWay || saved.current === draft.changes;
    },
  });
  /** If the press itself leaves the page, there is nothing to ask. */
  const press = (act: () => void) => {
    const before = saved.current;
    sent.current = draft.changes;
    saved.current = draft.changes;
    act();
    saved.current = before;
  };

  const problemAt = (now: Date) => (typeof problem === 'function' ? problem(now) : problem);
  const reason = problemAt(new Date(minute));
  const save: ButtonRecord = {
    label: saveLabel ?? translate('BLOCKS.DRAFT.SAVE'),
    isDisabled: reason !== undefined,
    disabledReason: reason,
    isLoading: isSaving,
    onPress() {
      const found = problemAt(new Date());
      if (found) tellReason(found);
      else press(() => onSave(draft.values));
    },
    testID: 'save',
  };
  const remove = removeButton && { ...removeButton, onPress: () => press(removeButton.onPress) };
  return (
    <>
      <PageFrame {...page} buttons={page.status ? undefined : { buttonPrimary: save, buttonGhost: remove }}>
        <NotSavedNote outcome={outcome} />
        {children}
      </PageFrame>
      {question}
    </>
  );
}
