import type { Question } from '@/_shared/blocks/question-flow/model/Question';

/** The answers to all possible questions before a suggestion. */
export interface Answers {
  /** Everything in the load. */
  selectedChoices: string[];
  /** The main fabric. */
  fabric: string;
  clothColor: string;
  dirtyLevel: string;
  dryLevel: string;
  load: string;
  spinSpeed: string;
  /** Not a question: the result is the flow's last step, so that going back from it returns to the questions. */
  outcome: never;
}

export type LoadQuestion = Question<Answers>;
