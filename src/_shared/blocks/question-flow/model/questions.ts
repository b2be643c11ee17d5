import type { ReactNode } from 'react';
import type { Choice } from '../../choices/model/Choice';

interface QuestionFor<Answers, Id extends keyof Answers> {
  /** Under which its answer is kept. */
  id: Id;
  title: string;
  description?: string;
  /** Whether it comes up, after the answers before it. */
  isAsked?: (before: Partial<Answers>) => boolean;
  /** Of which one is taken. An answer that is no longer among them doesn't count. */
  choices?: (before: Partial<Answers>) => readonly Choice<Answers[Id]>[];
  layout?: 'list' | 'tiles';
  /** Any other control: a wheel, several choices, a summary. */
  render?: (
    value: Answers[Id] | undefined,
    onChange: (value: Answers[Id]) => void,
    before: Partial<Answers>,
  ) => ReactNode;
  /** Counts as the answer until the person gives another. */
  initial?: (before: Partial<Answers>) => Answers[Id];
  /** Its answer is forgotten when one of theirs changes. */
  dependsOn?: readonly (keyof Answers)[];
  /** Why this answer isn't enough to go on. */
  problemOf?: (value: Answers[Id] | undefined, before: Partial<Answers>) => string | undefined;
  /** One may go on without an answer. */
  isOptional?: boolean;
  /** While what it offers isn't there yet. */
  status?: 'loading' | 'failed' | 'offline';
}

/** A row of a flow's table. Its `id` decides the type of its answer. */
export type Question<Answers, Id extends keyof Answers = keyof Answers> = {
  [Each in Id]: QuestionFor<Answers, Each>;
}[Id];

export interface Step<Answers> {
  question: Question<Answers>;
  before: Partial<Answers>;
  /** Those before, and its own. */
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

/** The way through the questions that the given answers make. Answers from a way that was left don't count. */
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

export function withAnswer<Answers, Id extends keyof Answers>(
  questions: readonly Question<Answers>[],
  given: Partial<Answers>,
  id: Id,
  answer: Answers[Id],
): Partial<Answers> {
  if (given[id] === answer) return given;
  const next: Partial<Answers> = { ...given, [id]: answer };
  const changed = new Set<keyof Answers>([id]);
  for (const question of questions) {
    if (!question.dependsOn?.some((other) => changed.has(other))) continue;
    changed.add(question.id);
    delete next[question.id];
  }
  return next;
}

/** Where a person stands who has passed this question: at the next, but never beyond one that is still open. */
export function placeOf<Answers>(steps: readonly Step<Answers>[], passed: keyof Answers | undefined): number {
  if (passed === undefined) return 0;
  const place = steps.findIndex(({ isAnswered }, index) => !isAnswered || steps[index - 1]?.question.id === passed);
  return place < 0 ? steps.length - 1 : place;
}
