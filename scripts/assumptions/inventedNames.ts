import { statedRequests } from '../../cloud/dialect/statedRequests.ts';
import { statedMembers, statedWords } from '../../cloud/dialect/statedWords.ts';
import { makerWords } from '../../src/services/model/makerWords.ts';

/** Notes that the app itself makes in records. */
const own = 'at isGuess isImpossible receivedAt runningSince';
const stated = new Set(
  `${own} ${statedMembers} ${JSON.stringify([statedRequests, statedWords, makerWords])}`.match(/[\w-]+/g),
);

/** The members in types whose names the maker uses nowhere, in a line. */
export function inventedNames(types: string, query: readonly string[] = []) {
  const members = Array.from(types.matchAll(/(?<=[{,] )'?([\w-]+)'?\??: /g), ([, name = '']) => name);
  const invented = [...new Set([...query, ...members])].filter((name) => /\w/.test(name) && !stated.has(name));
  return invented.length > 0 ? [`  ? ${invented.join(', ')}`] : [];
}
