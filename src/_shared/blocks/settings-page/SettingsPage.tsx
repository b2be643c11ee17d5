/*
 * Holds a draft of the appliance's settings and sends it as one command. Edits go into the draft;
 * Save first passes the check for problems, then an optional question, and only then submits. The
 * page closes once the command counts as taken. The draft, the pending question and the progress
 * of the command are kept apart, so a question can be dismissed without losing edits.
 */
import { useState } from 'react';
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { DraftPage } from '../draft-page/DraftPage';
import { useDraft } from '../draft-page/useDraft';
import type { SaveQuestion } from './model/SaveQuestion';
import type { SettingSection, SettingValues } from './model/DraftRow';
import { SettingSections } from './SettingSections';
import { useCommandAnswer } from './useCommandAnswer';

interface SettingsPageProps<Name extends string> extends Omit<PageFrameProps, 'buttons'> {
  /**
   * The texts of the rows are keys that get translated when shown.
   */
  sections: readonly SettingSection<Name>[];
  /** The current values, as the appliance reports them. */
  saved: SettingValues<Name>;
  /** Returns the text key of why the values can't be saved; undefined if they can. */
  problemOf?: (values: SettingValues<Name>) => string | undefined;
  /** Returns a question to ask before they are sent. */
  questionOf?: (values: SettingValues<Name>) => SaveQuestion | undefined;
  /** Dispatches the command that sends them to the open appliance. */
  send: (values: SettingValues<Name>) => void;
  /** Called after success, before the page closes. */
  onSaved?: () => void;
}

/** Settings of the open appliance that are saved together. */
export function SettingsPage<Name extends string>(props: SettingsPageProps<Name>) {
  const { sections, saved, problemOf, questionOf, send, onSaved, children, ...page } = props;
  const draft = useDraft(saved);
  const [question, setQuestion] = useState<SaveQuestion>();
  // `submit` is kept for `save`; the remaining progress props go to the draft page as they are.
  const { submit, ...saving } = useCommandAnswer();
  const closePage = useClosePage();
  const { values } = draft;

  // The second function runs only after success. `onSaved` comes first, while the page is still
  // open.
  const save = () =>
    submit(
      () => send(values),
      () => {
        onSaved?.();
        closePage();
      },
    );
  // An unchanged draft is itself a problem, so `problemOf` is only asked about values that differ
  // from the saved ones.
  const problem = draft.isChanged ? problemOf?.(values) : 'BLOCKS.SETTINGS.NO_CHANGE';
  return (
    <>
      <DraftPage
        {...page}
        {...saving}
        draft={draft}
        problem={problem && translate(problem)}
        onSave={() => {
          // The question is about the values as they are at this press. Without one, saving starts
          // right away.
          const asked = questionOf?.(values);
          if (asked) setQuestion(asked);
          else save();
        }}
      >
        {children}
        <SettingSections sections={sections} values={values} onChange={draft.change} />
      </DraftPage>
      {question && (
        <Popup.Standard
          contents={[{ title: translate(question.title), description: translate(question.description) }]}
          primaryButton={{
            label: translate(question.confirmLabel ?? 'GLOBALS.GENERAL.CONFIRM'),
            variant: 'primaryNeutral',
            // The question closes before the command is sent, so the popup doesn't stay over the
            // page during the wait.
            onPress: () => {
              setQuestion(undefined);
              save();
            },
            testID: 'answer-yes',
          }}
          ghostButton={{
            label: translate(question.cancelLabel ?? 'GLOBALS.GENERAL.CANCEL'),
            // Cancelling normally keeps the edits. With `isCancelReset` the saved values overwrite
            // the draft: an eco mode switched to "1" returns to a saved "0". Dismissing the popup
            // through `onCloseHandler` leaves the draft alone in either case.
            onPress: () => {
              setQuestion(undefined);
              if (question.isCancelReset) draft.change(saved);
            },
          }}
          onCloseHandler={() => setQuestion(undefined)}
        />
      )}
    </>
  );
}
