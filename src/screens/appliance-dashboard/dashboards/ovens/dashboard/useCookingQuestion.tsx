import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { CommandQuestion } from '../../../components/CommandQuestion';
import { STOP_MESSAGE } from '../model/vocabulary';

/** The keys under which "Don't show this again" is stored. */
const marks = { STOP: STOP_MESSAGE, UNSCHEDULE: undefined } as const;
export type QuestionName = keyof typeof marks;

interface Asked {
  name: QuestionName;
  onConfirm: () => void;
}

/**
 * Asks for confirmation before a program is stopped, unless the person has disabled that. The question closes if it no
 * longer makes sense; while the appliance is away, nobody knows which ones do.
 */
export function useCookingQuestion(possible: readonly (QuestionName | undefined)[] | undefined) {
  const hidden = useAppSelector(popupsSlice.selectors.allPopups);
  const [asked, setAsked] = useState<Asked>();
  if (asked && possible && !possible.includes(asked.name)) setAsked(undefined);
  return {
    ask(name: QuestionName, onConfirm: () => void) {
      const mark = marks[name];
      if (mark && hidden[mark]) onConfirm();
      else setAsked({ name, onConfirm });
    },
    dialog: asked && (
      <CommandQuestion
        texts={`OVEN_DASHBOARD.ASK.${asked.name}`}
        mark={marks[asked.name]}
        confirmTestID={`confirm-${asked.name.toLowerCase()}`}
        onConfirm={asked.onConfirm}
        onClose={() => setAsked(undefined)}
      />
    ),
  };
}
