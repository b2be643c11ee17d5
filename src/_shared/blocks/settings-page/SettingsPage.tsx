import { useState } from 'react';
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { DraftPage } from '../draft-page/DraftPage';
import { useDraft } from '../draft-page/useDraft';
import type { SaveQuestion } from './model/SaveQuestion';
import type { SettingSection, SettingValues } from './model/SettingRow';
import { SettingSections } from './SettingSections';
import { useCommandAnswer } from './useCommandAnswer';

interface SettingsPageProps<Name extends string> extends Omit<PageFrameProps, 'buttons'> {
  sections: readonly SettingSection<Name>[];
  /** As the appliance reports them now. */
  saved: SettingValues<Name>;
  /** The key of why they can't be saved as they are. */
  problemOf?: (values: SettingValues<Name>) => string | undefined;
  /** What has to be asked before they are sent. */
  questionOf?: (values: SettingValues<Name>) => SaveQuestion | undefined;
  /** Dispatches the command that carries them to the open appliance. */
  send: (values: SettingValues<Name>) => void;
  /** When nobody has refused them: back to the page before, unless told otherwise. */
  onSaved?: () => void;
}

/** Settings of the open appliance that count together, when they are saved. */
export function SettingsPage<Name extends string>(props: SettingsPageProps<Name>) {
  const { sections, saved, problemOf, questionOf, send, onSaved = NavigationService.goBack, children, ...page } = props;
  const draft = useDraft(saved);
  const [question, setQuestion] = useState<SaveQuestion>();
  const { submit, ...saving } = useCommandAnswer();
  const { values } = draft;

  const save = () => submit(() => send(values), onSaved);
  /** The page has counted the press as a saving, and has to guard the draft again. */
  function keepDraft(changed: Partial<SettingValues<Name>> = {}) {
    setQuestion(undefined);
    draft.change(changed);
  }

  const problem = draft.isChanged ? problemOf?.(values) : 'BLOCKS.SETTINGS.NO_CHANGE';
  return (
    <>
      <DraftPage
        {...page}
        {...saving}
        draft={draft}
        problem={problem && translate(problem)}
        onSave={() => {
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
            onPress: () => {
              setQuestion(undefined);
              save();
            },
            testID: 'answer-yes',
          }}
          ghostButton={{
            label: translate(question.cancelLabel ?? 'GLOBALS.GENERAL.CANCEL'),
            onPress: () => keepDraft(question.isCancelReset ? saved : {}),
          }}
          onCloseHandler={() => keepDraft()}
        />
      )}
    </>
  );
}
