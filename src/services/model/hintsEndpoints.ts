import type { Hint, HintCategory } from './records/Hint';
import { endpoints, type Body } from './endpoint';
import { assumed, aList, get, inDemo, keptFor } from './rows';

const HOUR = 60;
const version1 = { version: 'v1' } as const;

/** Hints and tips for an appliance type. */
export const hintsEndpoints = endpoints(
  {
    retrieveHints: get<(of: { applianceType: string; category?: string }) => Body<Hint[]>>(
      'hints',
      keptFor(HOUR),
      aList,
      inDemo,
      version1,
    ),
    retrieveHintsCategory: get<(of: { applianceType: string }) => Body<HintCategory[]>>(
      'hint-categories',
      keptFor(HOUR),
      aList,
      inDemo,
      version1,
    ),
    retrieveTroubleshootingCategory: get<(of: { applianceType: string }) => Body<HintCategory[]>>(
      'troubleshooting-categories',
      keptFor(HOUR),
      aList,
      inDemo,
      version1,
    ),
  },
  assumed,
);
