import type {
  DoorOpeningRecord,
  Period,
  ProgramShares,
  ProgramStatistics,
  SmartAiStatistics,
} from './records/statistics';
import { endpoints, type Body, type QueryParams } from './endpoint';
import { aList, freshFor, get, inDemo, keptFor, post, type Done } from './rows';

type OfMac<More = {}> = { macAddress: string } & More;

const statistics = { service: 'statistics' } as const;

/** How appliances were used, and what that took. */
export const statisticsEndpoints = endpoints({
  getTemperatureTrend: post<(wanted?: object) => Body<ProgramStatistics & { data?: unknown }>>(
    'getStatistics',
    { service: 'commandsV2' },
    keptFor(0),
    inDemo,
  ),
  retrieveStatistics: post<(wanted: object, isHob?: boolean) => Done>('retrieve', statistics, {
    request: (wanted) => ({ body: wanted }),
  }),
  getLastCommandsDetails: get<(macAddress: string, params?: QueryParams) => Body<unknown[]>>(
    'appliance/:macAddress/last-commands?limit=10&scanIndexForward=false',
    keptFor(60),
  ),
  retrieveRefDoorStats: get<(macAddress: string, from: string, to: string) => Body<DoorOpeningRecord[]>>(
    'doors-stats/:macAddress?from=:from&to=:to',
    { service: 'utils' },
    keptFor(5),
    aList,
    inDemo,
  ),
  getACStatisticsPrograms: post<(wanted: object) => Body<ProgramShares>>(
    'operation-mode',
    statistics,
    keptFor(0),
    inDemo,
  ),
  retrieveInfluxStatistics: get<(wanted: QueryParams) => Body<{ payload: unknown }>>(
    'influx/retrieve',
    statistics,
    keptFor(0),
  ),
  getOVStatisticsPrograms: post<(wanted: QueryParams) => Body<{ response: unknown }>>(
    'retrieveFiltered',
    statistics,
    keptFor(10),
    inDemo,
    { request: (wanted) => ({ body: wanted, params: wanted }) },
  ),
  retrieveChangeMode: get<(wanted: OfMac<Period>) => Done>('change-mode', statistics, keptFor(10)),
  getInverterStatistics: post<(wanted: QueryParams) => Done>('change-mode-counter', statistics, keptFor(10), inDemo, {
    request: (params) => ({ params }),
  }),
  retrieveInverterStatistics: post<(wanted: object) => Done>('inverter/retrieve', statistics, keptFor(0), inDemo),
  retrieveSmartGridStatistics: get<
    (wanted: OfMac<Period & { aggregation: string }>) => Body<{ totalConsumption: number }>
  >('smartgrid', statistics, freshFor(10)),
});

/** The figures of a washing machine's automatic cycle. */
export const smartAiEndpoints = endpoints({
  retrieveStatisticsSmartAI: get<
    (
      of: OfMac<{ unit?: string }>,
    ) => Body<{ statisticsAICycle?: SmartAiStatistics; statisticsAutoCycle?: SmartAiStatistics }>
  >('statistics/smartAI', keptFor(10), inDemo, {
    request: ({ macAddress, unit }) => ({ params: { macAddress, unit: unit || undefined } }),
  }),
});
