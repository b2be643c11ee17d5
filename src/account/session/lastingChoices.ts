import { definePoint } from '@/app/core/points';
import type { AppState } from '@/app/core/AppState';
import { STORED_KEY, type StoredState } from '@/app/core/persistedState';
import { personalValue } from './personalStorage';

/** Persisted fields, by the name of their slice, that a person finds again after a sign-out. */
export const lastingChoices = definePoint<Readonly<Record<string, readonly string[]>>>();

const kept = personalValue<StoredState>('choices');

/** Call it before the person and the state are gone. */
export function keepChoices(state: AppState) {
  const stored = state[STORED_KEY] as StoredState | undefined;
  const choices = lastingChoices.all().flatMap((slices) =>
    Object.entries(slices).map(([name, fields]) => {
      // A slice that wasn't needed in this session has its fields among the stored ones.
      const own = (state[name] ?? stored?.[name] ?? {}) as Record<string, unknown>;
      return [name, Object.fromEntries(fields.map((field) => [field, own[field]]))];
    }),
  );
  return kept.set(Object.fromEntries(choices) as StoredState);
}

/** They are returned once: from then on the state has them. */
export async function takeChoices() {
  const choices = await kept.get();
  if (choices) await kept.set(undefined);
  return choices;
}
