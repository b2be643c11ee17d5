/*
 * Reads how appliances were used and what they consumed. The rows combine a request with a cache
 * rule and, for most payloads, a shape that drops list entries without a member such as `date` or
 * `programName`. Where a shape is wrapped in `maybe`, null or an empty string reaches the reader
 * as undefined instead of counting as a misfit. Several POST calls only read, so they are cached
 * as well, some with their body in the cache key.
 */
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { endpoints, type Body, type QueryParams } from './endpoint';
import type {
  ClimateReadings,
  ClimateRequest,
  CycleSavings,
  DoorOpeningRecord,
  InverterRecord,
  InverterRequest,
  ModeChange,
  PeriodRequest,
  ProgramShares,
  ProgramsRequest,
  ProgramStatistics,
  ProgramUses,
  SmartAiStatistics,
  SmartGridStatistics,
  TemperatureTrend,
} from './records/statistics';
import { aList, freshFor, get, inDemo, keptByBody, keptFor, post, type Done } from './rows';
import { fits, isRecord, maybe, recordOf, sift, text } from './shape';

type OfMac<More = {}> = { macAddress: string } & More;

const statistics = { service: 'statistics' } as const;

/**
 * Entries without a non-empty name are dropped; if that leaves none of a non-empty list, the list
 * doesn't fit.
 */
const named = { programName: text };
/**
 * Of `[{ date: '2024-05-01' }, { date: '' }]` only the first entry is kept. An empty list fits as
 * it is.
 */
const dated = maybe([{ date: text }]);
/**
 * Only these three lists are checked; the other members pass through unchanged.
 */
const programs = maybe({
  mostUsedPrograms: maybe([named]),
  loadingPercentage: maybe([{}]),
  data: dated,
});

/** One request for both operations below. The statistics may lie in an inner payload; those of a hob are a list. */
const programStatistics = {
  service: 'commandsV2',
  holds: {
    // Returning a list of one replaces the payload, so readers get the inner statistics without
    // the wrapper.
    payload(payload: unknown) {
      // `{ payload: { programsCounter: 3 } }` gives the inner record. If the inner payload is null
      // or missing, the outer record is used.
      const content = isRecord(payload) ? (payload.payload ?? payload) : payload;
      // `programs` accepts no arrays, so a list has to bypass it and its entries stay unchecked.
      return Array.isArray(content) ? ([content] as const) : sift(content, programs);
    },
  },
} as const;

/** The use of appliances, and their consumption. */
export const statisticsEndpoints = endpoints({
  getTemperatureTrend: post<
    (wanted?: ProgramsRequest) => Body<(ProgramStatistics & { data?: TemperatureTrend }) | undefined>
  >('getStatistics', programStatistics, keptByBody(0), inDemo),
  retrieveStatistics: post<(wanted: ProgramsRequest, isHob?: boolean) => Body<ProgramStatistics | undefined>>(
    'getStatistics',
    programStatistics,
    keptByBody(0),
    inDemo,
    { request: (wanted) => ({ body: wanted }) },
  ),
  getLastCommandsDetails: get<(macAddress: string, params?: QueryParams) => Body<CommandHistory[] | undefined>>(
    'appliance/:macAddress/last-commands?limit=10&scanIndexForward=false',
    keptFor(60),
    inDemo,
    { holds: { payload: maybe([{}]) } },
  ),
  retrieveRefDoorStats: get<(macAddress: string, from: string, to: string) => Body<DoorOpeningRecord[]>>(
    'doors-stats/:macAddress?from=:from&to=:to',
    { service: 'utils' },
    keptFor(5),
    aList,
    inDemo,
  ),
  getACStatisticsPrograms: post<(wanted: ClimateRequest) => Body<ProgramShares | undefined>>(
    'operation-mode',
    statistics,
    keptByBody(0),
    inDemo,
    { holds: { payload: maybe(recordOf((modes) => fits([modes].flat(), [{}]))) } },
  ),
  retrieveInfluxStatistics: get<(wanted: ClimateRequest) => Body<{ payload?: ClimateReadings }>>(
    'influx/retrieve',
    statistics,
    keptFor(0),
    inDemo,
    { holds: { payload: { payload: dated } } },
  ),
  getOVStatisticsPrograms: post<
    (wanted: PeriodRequest & { applianceType?: string }) => Body<{ response?: ProgramUses }>
  >('retrieveFiltered', statistics, keptFor(10), inDemo, {
    // Sends the same values as body and query. `keptFor` doesn't add the body to the cache key, as
    // `keptByBody` would.
    request: (wanted) => ({ body: wanted, params: wanted }),
    holds: { payload: { response: maybe(recordOf([named])) } },
  }),
  retrieveChangeMode: get<(wanted: PeriodRequest) => Body<ModeChange[]>>(
    'change-mode',
    statistics,
    keptFor(10),
    inDemo,
    {
      holds: { payload: [{ value: text }] },
    },
  ),
  getInverterStatistics: post<(wanted: QueryParams) => Done>('change-mode-counter', statistics, keptFor(10), inDemo, {
    // By default a POST would send these values as its body; here they form the query.
    request: (params) => ({ params }),
  }),
  retrieveInverterStatistics: post<(wanted: InverterRequest) => Body<{ records?: InverterRecord[] }>>(
    'inverter/retrieve',
    statistics,
    keptByBody(0),
    inDemo,
    { holds: { payload: { records: dated } } },
  ),
  retrieveSmartGridStatistics: get<
    (wanted: PeriodRequest & { aggregation: string }) => Body<SmartGridStatistics | undefined>
  >('smartgrid', statistics, freshFor(10), inDemo, { holds: { payload: maybe({ days: dated }) } }),
});

/** The figures of a washing machine's automatic cycle. */
export const smartAiEndpoints = endpoints({
  retrieveStatisticsSmartAI: get<
    (
      of: OfMac<{ unit?: string }>,
    ) => Body<{ statisticsAICycle?: SmartAiStatistics; statisticsAutoCycle?: CycleSavings }>
  >('statistics/smartAI', keptFor(10), inDemo, {
    // An empty `unit` is treated like one that was left out.
    request: ({ macAddress, unit }) => ({ params: { macAddress, unit: unit || undefined } }),
    holds: { payload: maybe({ statisticsAICycle: maybe({}), statisticsAutoCycle: maybe({}) }) },
  }),
});
