import { timeOf } from '@/app/core/timeOf';
import type { WineActivity, WineHistoryFilter, WineHistoryQuery } from './wineRecords';

type Wanted = Required<WineHistoryFilter>;
type Test<Part extends keyof Wanted> = (activity: WineActivity, wanted: Wanted[Part]) => boolean;

/** A test for each member of the filter. */
const tests: { [Part in keyof Wanted]: Test<Part> } = {
  typeActivity: ({ typeActivity }, wanted) => typeActivity === wanted,
  type: ({ type }, types) => types.length === 0 || types.includes(type!),
  tags: ({ tags = [] }, wanted) => wanted.length === 0 || wanted.some((tag) => tags.includes(tag)),
  region: ({ region }, wanted) => region === wanted,
  grape: ({ grapes = [] }, wanted) => [grapes].flat().includes(wanted),
  year: ({ year }, { from = 0, to = Infinity }) => typeof year === 'number' && year >= from && year <= to,
  userRating: ({ userRating = 0 }, least) => userRating >= least,
  dateTo: ({ createdAt }, last) => timeOf(createdAt) <= timeOf(last),
};

/** Ignores members without a value, which the app represents in several ways. */
const isWanted = (activity: WineActivity, filter: WineHistoryFilter) =>
  (Object.keys(tests) as (keyof Wanted)[]).every(
    (part) => !filter[part] || (tests[part] as Test<typeof part>)(activity, filter[part] as never),
  );

/** The activities that match a query, by default the newest first. The app and the local cloud both use it. */
export function narrowedHistory(
  activities: readonly WineActivity[],
  { filter = {}, sort }: Pick<WineHistoryQuery, 'filter' | 'sort'>,
): readonly WineActivity[] {
  const direction = sort?.sortType === 'asc' ? 1 : -1;
  return activities
    .filter((activity) => isWanted(activity, filter))
    .sort((a, b) => direction * (timeOf(a.createdAt) - timeOf(b.createdAt)));
}
