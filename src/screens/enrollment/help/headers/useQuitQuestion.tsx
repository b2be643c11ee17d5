/*
 * Holds the pending exit of a header as state and turns it into a confirmation popup. A header
 * calls `ask` with the action to run, and confirming passes that action to quit together with the
 * header's props.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import type { AppState } from '@/app/core/AppState';
import { translate } from '@/app/core/translate';
import type { OwnHeaderProps } from '@/app/frame/headers/ownHeaders';
import { button } from '../../components/pageTexts';
import { quit } from './quit';

/** The confirmation before leaving a flow: `ask` opens it, and the header renders `question`. */
export function useQuitQuestion(header: OwnHeaderProps) {
  const { questionText = 'ENROLLMENT_HELP.QUIT.QUESTION', subtitleDrawer = 'ENROLLMENT_HELP.QUIT.LOST' } = header;
  const { confirmButton = 'GLOBALS.GENERAL.YES_QUIT', cancelButton = 'ENROLLMENT_HELP.QUIT.STAY' } = header;
  const store = useStore<AppState>();
  const isFocused = useIsFocused();
  // The action is wrapped in an object because React would call a bare function passed to the
  // setter as an updater, which would leave at once.
  const [asked, setAsked] = useState<{ leave: () => void }>();
  const stay = () => setAsked(undefined);

  // Losing focus hides the popup without clearing `asked`, so it shows again if the page regains
  // focus unanswered.
  const question = asked && isFocused && (
    <Popup.Standard
      isVisible
      contents={[{ title: translate(questionText), description: translate(subtitleDrawer) }]}
      primaryButton={button(confirmButton, () => {
        stay();
        quit(header.route.name, store.getState(), { ...header, ...asked });
      })}
      secondaryButton={button(cancelButton, stay)}
      onCloseHandler={stay}
    />
  );
  return { question, ask: (leave: () => void) => setAsked({ leave }) };
}
