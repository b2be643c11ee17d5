/*
 * Stores usage figures along with the request they answer. A request action changes nothing here
 * but an earlier failure; data arrives through the store and set actions, and `questionAnswered`
 * or `questionFailed` records the outcome under the request's action type. Readers compare that
 * record with the key of their current request, so data of another period or appliance isn't taken
 * for theirs. The data and its key are separate actions, and whoever dispatches them has to keep
 * the two in step.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, settersOf } from '@/app/core/defineSlice';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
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
} from '@/services/model/records/statistics';
import type { FilterDate } from '../model/vocabulary';

/**
 * The key is a MAC address. An appliance without data is undefined, which readers have to handle.
 */
export type ByAppliance<Value> = Record<string, Value | undefined>;

export type AcRequest = ClimateRequest & { filter: FilterDate };

interface Figures {
  all: ProgramStatistics;
  ecoDelay: ProgramStatistics;
  acPrograms: ProgramShares;
  influx: ClimateReadings;
  oven: ProgramUses;
}

interface StatisticsState {
  /**
   * These figures are kept per appliance, so storing one appliance's leaves the others' in place.
   */
  figures: { [Name in keyof Figures]: ByAppliance<Figures[Name]> };
  /**
   * From here on there is one place for all appliances, and a new answer replaces whatever was
   * there. The appliance id within the key in `answered` tells whose data it is.
   */
  openDoor: DoorOpeningRecord[];
  openDoorDate: string | null;
  changeMode: ModeChange[];
  smartAi: SmartAiStatistics | null;
  autoCycle: CycleSavings | null;
  lastCommands: CommandHistory[] | undefined;
  temperatureTrend: TemperatureTrend | undefined;
  smartGrid: SmartGridStatistics | null | undefined;
  inverter: InverterRecord[] | undefined;
  /** By action type: the key (see `questionOf`) of the request for the stored data, and of the last failed one. */
  answered: Record<string, string | undefined>;
  failed: Record<string, string | undefined>;
}

/**
 * `type` is the type of the request action, not of the outcome itself, and `question` is its key
 * from `questionOf`.
 */
type Outcome = PayloadAction<{ type: string; question: string }>;

const initialState: StatisticsState = {
  figures: { all: {}, ecoDelay: {}, acPrograms: {}, influx: {}, oven: {} },
  openDoor: [],
  openDoorDate: null,
  changeMode: [],
  smartAi: null,
  autoCycle: null,
  lastCommands: undefined,
  temperatureTrend: undefined,
  smartGrid: null,
  inverter: undefined,
  answered: {},
  failed: {},
};

const to = settersOf<StatisticsState>();

/**
 * Makes a reducer that writes one appliance's entry of the named figures. An undefined payload
 * overwrites the entry too.
 */
const toAppliance =
  <Name extends keyof Figures>(name: Name) =>
  ({ figures }: StatisticsState, action: PayloadAction<{ macAddress: string; payload: Figures[Name] | undefined }>) => {
    // The annotation settles the type while `Name` is still generic, so the assignment below is
    // checked against `Figures[Name]`.
    const stored: ByAppliance<Figures[Name]> = figures[name];
    stored[action.payload.macAddress] = action.payload.payload;
  };

/** A request action for an epic. Dispatching it clears an earlier failure, so that the status is "loading" again. */
const ask =
  <Request = void>() =>
  (state: StatisticsState, { type }: PayloadAction<Request>) => {
    // `answered` is left alone: if the same request is repeated, its stored data still counts as
    // its answer while the new one is under way.
    delete state.failed[type];
  };

/** Usage data of appliances. Read it with `useStatistics`, which ensures that it belongs to the current request. */
export const statisticsSlice = defineSlice({
  name: 'statistics',
  initialState,
  oddTypes: {
    retrieveAcStatisticsProgram: 'statistics/RETRIEVE_AC_STATISTICS_PROGRAMS',
    storeRetrieveChangeMode: 'statistics/RETRIEVE_CHANGE_MODE',
    getStatisticsSmartAI: 'statistics/GET_STATISTICS_SMART_AI',
  },
  reducers: {
    retrieveStatistics: ask<ProgramsRequest>(),
    retrieveStatisticsEcoDelay: ask<ProgramsRequest>(),
    retrieveAcStatisticsProgram: ask<AcRequest>(),
    retrieveInfluxStatistics: ask<AcRequest>(),
    retrieveOvStatistics: ask<PeriodRequest & { applianceType?: string }>(),
    retrieveRefStatistics: ask<PeriodRequest>(),
    storeRetrieveChangeMode: ask<PeriodRequest>(),
    getStatisticsSmartAI: ask(),
    retrieveLastCommandsDetails: ask<string>(),
    retrieveTemperatureTrend: ask<ProgramsRequest>(),
    retrieveInverterStatistics: ask<InverterRequest>(),
    fetchSmartGridStatistics: ask<PeriodRequest & { aggregation: string }>(),

    storeProgramStatistics: toAppliance('all'),
    storeEcoDelayStatistics: toAppliance('ecoDelay'),
    storeAcStatisticsProgram: toAppliance('acPrograms'),
    storeInfluxStatistics: toAppliance('influx'),
    setStatistics: toAppliance('oven'),
    setRefOpenDoor: to('openDoor'),
    setOpenDoorDate: to('openDoorDate'),
    setRetrieveChangeMode: to('changeMode'),
    storeStatisticsSmartAI: to('smartAi'),
    storeStatisticsSmartAIAutoCycle: to('autoCycle'),
    storeLastCommandsDetails: to('lastCommands'),
    storeTemperatureTrend: to('temperatureTrend'),
    setSmartGridStatistics: to('smartGrid'),
    storeInverterStatistics: to('inverter'),

    // There is one key per type, so an answer for a week ends the validity of the month's answer
    // before it.
    questionAnswered(state, { payload: { type, question } }: Outcome) {
      state.answered[type] = question;
    },
    // Neither the data nor `answered` is touched. A request can therefore be answered and failed
    // at once, when an older answer to it is still stored.
    questionFailed(state, { payload: { type, question } }: Outcome) {
      state.failed[type] = question;
    },
  },
  selectors: {
    // This and the four selectors below return the records of all appliances; the caller picks one
    // by its MAC address.
    statistics: (state) => state.figures.all,
    getEcoDelayStatistics: (state) => state.figures.ecoDelay,
    getAcProgramsStatistics: (state) => state.figures.acPrograms,
    getInfluxStatistics: (state) => state.figures.influx,
    getOvStatistics: (state) => state.figures.oven,
    openDoorStatistics: (state) => state.openDoor,
    openDoorSelectedDate: (state) => state.openDoorDate,
    getRetrieveChangeMode: (state) => state.changeMode,
    getSmartAiCycleStatistics: (state) => state.smartAi,
    getAutoCycleStatistics: (state) => state.autoCycle,
    getLastCommandsDetails: (state) => state.lastCommands,
    getTemperatureTrend: (state) => state.temperatureTrend,
    getSmartGridStatistics: (state) => state.smartGrid,
    getInverterStatistics: (state) => state.inverter,
    // The keys are compared as JSON text, so the order of properties matters: { from, to } and {
    // to, from } count as different requests. Before the first answer the stored key is undefined
    // and matches nothing.
    isAnswered: (state, type: string, question: string) => state.answered[type] === question,
    hasFailed: (state, type: string, question: string) => state.failed[type] === question,
  },
});
