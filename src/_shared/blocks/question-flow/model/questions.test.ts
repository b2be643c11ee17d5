/*
 * Runs a table of four questions through stepsOf and placeOf. The table's functions see only the
 * answers before their own question, so the kind decides which foods are offered and whether
 * weight and probe are asked at all.
 */
import { expect, test } from 'vitest';
import { placeOf, stepsOf, type Question } from './questions';

interface Answers {
  kind: 'meat' | 'drink';
  food: string;
  weight: number;
  probe: boolean;
}

const choices = <Value>(...values: Value[]) => values.map((value) => ({ value, label: String(value) }));
const isMeat = ({ kind }: Partial<Answers>) => kind === 'meat';

const questions: Question<Answers>[] = [
  { id: 'kind', title: 'Kind', choices: () => choices('meat', 'drink') },
  { id: 'food', title: 'Food', choices: (before) => (isMeat(before) ? choices('beef', 'duck') : choices('milk')) },
  { id: 'weight', title: 'Weight', isAsked: isMeat, initial: () => 500 },
  { id: 'probe', title: 'Probe', isAsked: isMeat, choices: () => choices(false, true) },
];

const meat = { kind: 'meat', food: 'beef', weight: 900, probe: false } as const;
/**
 * The last step's answers hold everything that still counts, since each step adds its own to those
 * before it.
 */
const result = (given: Partial<Answers>) => stepsOf(questions, given).at(-1)?.answers;

test('the answers determine the next question, and "no" is an answer', () => {
  expect(stepsOf(questions, meat).map(({ isAnswered }) => isAnswered)).toEqual([true, true, true, true]);
  expect(stepsOf(questions, { kind: 'drink' }).map(({ question }) => question.id)).toEqual(['kind', 'food']);
});

test('answers of questions that no longer apply only count again when these apply again', () => {
  const drink = { ...meat, kind: 'drink' } as const;
  // Beef isn't among a drink's choices, and weight and probe aren't asked, so only the kind is
  // left.
  expect(result(drink)).toEqual({ kind: 'drink' });
  expect(result({ ...drink, kind: 'meat' })).toEqual(meat);
});

test('nobody can get past an unanswered question', () => {
  expect(placeOf(stepsOf(questions, meat), 'weight')).toBe(3);
  // The unknown food leaves step 1 unanswered, and that is found before step 3, the one after
  // weight.
  expect(placeOf(stepsOf(questions, { ...meat, food: 'gone from the list' }), 'weight')).toBe(1);
});
