import { CommandQuestion } from '../../../components/CommandQuestion';
import type { ModeQuestionName } from '../model/modeChoice';

interface ModeQuestionProps {
  question: ModeQuestionName;
  onAnswer: (isMeant: boolean) => void;
}

/** Asks whether a mode is really meant. */
export const ModeQuestion = ({ question, onAnswer }: ModeQuestionProps) => (
  <CommandQuestion
    texts={`ATW.MODES.${question}`}
    isHarmless
    confirmTestID="confirm-mode"
    onConfirm={() => onAnswer(true)}
    onClose={() => onAnswer(false)}
  />
);
