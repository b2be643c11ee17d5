import type { Question } from '@/_shared/blocks/question-flow/model/questions';

/** All that a person may be asked on the way to a program. */
export interface Answers {
  /** What is in the load. */
  selectedChoices: string[];
  /** What it mostly is. */
  fabric: string;
  clothColor: string;
  dirtyLevel: string;
  dryLevel: string;
  load: string;
  spinSpeed: string;
  /** No question: the outcome is the flow's last step, so that going back from it changes an answer. */
  outcome: never;
}

export type LoadQuestion = Question<Answers>;
