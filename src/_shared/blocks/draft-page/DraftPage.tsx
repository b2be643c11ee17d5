import { useRef, useState } from 'react';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';
import { QuestionDialog } from '../question-dialog/QuestionDialog';
import { NotSavedNote } from './NotSavedNote';
import type { Draft } from './useDraft';
import { useLeaveGuard } from './useLeaveGuard';

interface DraftPageProps<Values> extends Omit<PageFrameProps, 'buttons'> {
  draft: Draft<Values>;
  /** Saves the values. Afterwards the page can be left without a question: at once, or when the cloud has confirmed. */
  onSave: (values: Values) => void;
  saveLabel?: string;
  /** Why the draft can't be saved as it is. */
  problem?: string;
  isSaving?: boolean;
  /** Also asks when the page is left before the response: if the cloud refuses, a long draft would be lost. */
  guardsWhileSaving?: boolean;
  /** The last attempt to save has failed: the page says so, and asks again before it's left. */
  hasFailed?: boolean;
  /** Deletes the edited object. The page can then be left without a question. */
  removeButton?: ButtonRecord;
}

/**
 * A page whose changes only take effect when they are saved. Leaving it with unsaved changes shows a question first.
 */
export function DraftPage<Values>(props: DraftPageProps<Values>) {
  const { draft, onSave, saveLabel, problem, isSaving, guardsWhileSaving, hasFailed, removeButton, children, ...page } =
    props;
  const [isAsking, setIsAsking] = useState(false);
  const heldBack = useRef<() => void>(undefined);
  /** The changes that were saved, or discarded by deleting the object. */
  const settled = useRef<Partial<Values>>(undefined);

  useLeaveGuard(draft.isChanged, ({ leave }) => {
    const isAtRisk = hasFailed || (guardsWhileSaving && isSaving);
    if (settled.current === draft.changes && !isAtRisk) return leave();
    heldBack.current = leave;
    setIsAsking(true);
  });
  const answer = (mayLeave: boolean) => {
    const leave = heldBack.current;
    heldBack.current = undefined;
    setIsAsking(false);
    if (mayLeave) leave?.();
  };
  const settle = (act: (values: Values) => void) => {
    settled.current = draft.changes;
    act(draft.values);
  };

  const save: ButtonRecord = {
    label: saveLabel ?? translate('BLOCKS.DRAFT.SAVE'),
    isDisabled: problem !== undefined,
    disabledReason: problem,
    isLoading: isSaving,
    onPress: () => settle(onSave),
    testID: 'save',
  };
  const remove = removeButton && { ...removeButton, onPress: () => settle(() => removeButton.onPress()) };
  return (
    <>
      <PageFrame {...page} buttons={page.status ? undefined : { buttonPrimary: save, buttonGhost: remove }}>
        {hasFailed && <NotSavedNote />}
        {children}
      </PageFrame>
      <QuestionDialog
        isVisible={isAsking}
        title={translate('HUBS.APPLIANCES.UNSAVED_CHANGES')}
        description={translate('HUBS.APPLIANCES.WITHOUT_SAVING_DESC')}
        button={{ label: translate('GLOBALS.GENERAL.YES_QUIT') }}
        cancelLabel={translate('BLOCKS.DRAFT.STAY')}
        onAnswer={answer}
      />
    </>
  );
}
