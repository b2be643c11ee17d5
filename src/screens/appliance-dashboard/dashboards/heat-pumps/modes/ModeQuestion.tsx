/*
 * Wraps the shared command dialog for questions about a mode: the question's name selects the
 * texts, and confirming or closing it ends in `onAnswer` with true or false.
 */
import { CommandQuestion } from '../../../components/CommandQuestion';
import type { ModeQuestionName } from '../model/modeChoice';

interface ModeQuestionProps {
  question: Exclude<ModeQuestionName, 'SCHEDULES'>;
  onAnswer: (isMeant: boolean) => void;
}

/** Asks for confirmation before a mode is started. */
export const ModeQuestion = ({ question, onAnswer }: ModeQuestionProps) => (
  <CommandQuestion
    texts={`ATW.MODES.${question}`}
    isHarmless
    confirmTestID="confirm-mode"
    onConfirm={() => onAnswer(true)}
    onClose={() => onAnswer(false)}
  />
);
