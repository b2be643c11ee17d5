import type { ReactNode } from 'react';
import type { Choice } from '../../choices/model/Choice';

interface QuestionFor<Answers, Id extends keyof Answers> {
  /** The key of its answer. */
  id: Id;
  title: string;
  description?: string;
  /** Whether the question is asked, given the answers before it. */
  isAsked?: (before: Partial<Answers>) => boolean;
  /** The choices, of which one can be selected. An answer that is no longer among them is ignored. */
  choices?: (before: Partial<Answers>) => readonly Choice<Answers[Id]>[];
  layout?: 'list' | 'tiles';
  /** Renders any other control: a wheel, several choices, a summary. */
  render?: (
    value: Answers[Id] | undefined,
    onChange: (value: Answers[Id]) => void,
    before: Partial<Answers>,
  ) => ReactNode;
  /** The default answer. */
  initial?: (before: Partial<Answers>) => Answers[Id];
  /** Returns why the flow can't continue with this answer; undefined if it can. */
  problemOf?: (value: Answers[Id] | undefined, before: Partial<Answers>) => string | undefined;
  /** The question can be skipped. */
  isOptional?: boolean;
  /** The loading state of the question's choices. */
  status?: 'loading' | 'failed' | 'offline';
}

/** A row of a flow's table. Its `id` decides the type of its answer. */
export type Question<Answers, Id extends keyof Answers = keyof Answers> = {
  [Each in Id]: QuestionFor<Answers, Each>;
}[Id];

export interface Step<Answers> {
  question: Question<Answers>;
  before: Partial<Answers>;
  /** The answers to the questions before it, and its own. */
  answers: Partial<Answers>;
  isAnswered: boolean;
  problem?: string;
}

const isEmpty = (answer: unknown) =>
  answer === undefined || answer === '' || (Array.isArray(answer) && answer.length === 0);

function answerTo<Answers, Id extends keyof Answers>(
  question: Question<Answers, Id>,
  given: Partial<Answers>,
  before: Partial<Answers>,
) {
  const offered = question.choices?.(before).filter(({ disabledReason }) => !disabledReason);
  const counts = (answer: unknown) =>
    answer !== undefined && (!offered || offered.some(({ value }) => value === answer));
  return [given[question.id], question.initial?.(before)].find(counts);
}

/** The questions that result from the given answers. Answers to questions that are no longer asked are ignored. */
export function stepsOf<Answers>(questions: readonly Question<Answers>[], given: Partial<Answers>): Step<Answers>[] {
  const steps: Step<Answers>[] = [];
  for (const question of questions) {
    const before = steps.at(-1)?.answers ?? {};
    if (question.isAsked?.(before) === false) continue;
    const answer = answerTo(question, given, before);
    const answers = answer === undefined ? before : { ...before, [question.id]: answer };
    const problem = question.problemOf?.(answer, before);
    const isAnswered = !problem && (question.isOptional === true || !isEmpty(answer));
    steps.push({ question, before, answers, isAnswered, problem });
  }
  return steps;
}

/**
 * The index of the question to show after this one has been answered: the next one, or an earlier one that is still
 * unanswered.
 */
export function placeOf<Answers>(steps: readonly Step<Answers>[], passed: keyof Answers | undefined): number {
  if (passed === undefined) return 0;
  const place = steps.findIndex(({ isAnswered }, index) => !isAnswered || steps[index - 1]?.question.id === passed);
  return place < 0 ? steps.length - 1 : place;
}
