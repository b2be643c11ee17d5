/*
 * Three reads that take an appliance type and differ in path and result, while version, caching,
 * list check and demo behaviour come from one shared set of traits.
 */
import type { Hint, HintCategory } from './records/Hint';
import { endpoints, type Body } from './endpoint';
import { aList, get, inDemo, keptFor } from './rows';

/**
 * In minutes, the unit of a cached response's `ttl`.
 */
const HOUR = 60;
/**
 * `endpoints` assigns these after a row's own fields, so they would replace a row's own value of
 * the same name.
 */
const ofEachRow = { version: 'v1', ...keptFor(HOUR), ...aList, ...inDemo } as const;

/** Hints and tips for an appliance type. */
export const hintsEndpoints = endpoints(
  {
    retrieveHints: get<(of: { applianceType: string; category?: string }) => Body<Hint[]>>('hints'),
    retrieveHintsCategory: get<(of: { applianceType: string }) => Body<HintCategory[]>>('hint-categories'),
    retrieveTroubleshootingCategory:
      get<(of: { applianceType: string }) => Body<HintCategory[]>>('troubleshooting-categories'),
  },
  ofEachRow,
);
