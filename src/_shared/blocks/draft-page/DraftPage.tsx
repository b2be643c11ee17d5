import { useRef, useState } from 'react';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';
import { NotSavedNote } from './NotSavedNote';
import type { Draft } from './useDraft';
import { useLeaveGuard } from './useLeaveGuard';

interface DraftPageProps<Values> extends Omit<PageFrameProps, 'buttons'> {
  draft: Draft<Values>;
  /** The page may then be left without a question, at once or when the cloud has agreed. */
  onSave: (values: Values) => void;
  saveLabel?: string;
  /** Why the draft can't be saved as it is. */
  problem?: string;
  isSaving?: boolean;
  /** Whoever leaves before the answer is asked too: a refusal would take a long draft with it. */
  guardsWhileSaving?: boolean;
  /** The last saving has failed: the page says so, and guards the draft again. */
  hasFailed?: boolean;
  /** Deletes the thing that is being edited, and with it the need to ask about its draft. */
  removeButton?: ButtonRecord;
}

/** A page of settings that count when they are saved. Whoever leaves it with changes is asked first. */
export function DraftPage<Values>(props: DraftPageProps<Values>) {
  const { draft, onSave, saveLabel, problem, isSaving, guardsWhileSaving, hasFailed, removeButton, children, ...page } =
    props;
  const [isAsking, setIsAsking] = useState(false);
  const heldBack = useRef<() => void>(undefined);
  /** The changes that were saved, or given up by deleting. */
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
      <Popup.Standard
        isVisible={isAsking}
        contents={[
          {
            title: translate('HUBS.APPLIANCES.UNSAVED_CHANGES'),
            description: translate('HUBS.APPLIANCES.WITHOUT_SAVING_DESC'),
          },
        ]}
        primaryButton={{
          label: translate('GLOBALS.GENERAL.CONFIRM'),
          variant: 'primaryNeutral',
          onPress: () => answer(true),
        }}
        ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => answer(false) }}
        onCloseHandler={() => answer(false)}
      />
    </>
  );
}
