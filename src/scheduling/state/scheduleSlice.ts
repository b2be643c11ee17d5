import type { PayloadAction } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import type { SchedulingInfo } from '../model/schedulingInfo';

export const SCHEDULE_STATE_KEY = 'schedule';

export type Reading = 'loading' | 'read' | 'failed';
export type Outcome = 'waiting' | 'saved' | 'failed';

interface ScheduleState {
  /** Of the picker of a delayed start; ISO 8601. */
  selectedStartTime?: string;
  selectedEndTime?: string;
  is24H: boolean;
  activeTab?: string;
  /** Of the appliance that is open. */
  scheduledPrograms: readonly ScheduledProgram[];
  /** By MAC address. */
  scheduledAllPrograms: Record<string, readonly ScheduledProgram[] | undefined>;
  scheduleAdded: boolean;
  lastProgramSaved?: ScheduledProgram;
  schedulingInfo?: SchedulingInfo;
  /** By appliance or group, for schedules of every kind. */
  readings: Record<string, Reading | undefined>;
  /** Of the last change to a schedule of any kind. */
  outcome?: Outcome;
}

const initialState: ScheduleState = {
  is24H: true,
  scheduledPrograms: [],
  scheduledAllPrograms: {},
  scheduleAdded: false,
  readings: {},
};

const to = settersOf<ScheduleState>();

/** The programs that appliances start by themselves. */
export const scheduleSlice = defineSlice({
  name: SCHEDULE_STATE_KEY,
  initialState,
  oddTypes: {
    setIs24H: 'schedule/SET_IS_24_H',
    storeLastProgramSaved: 'schedule/SAVE_LAST_SCHEDULE_SAVED',
    storeAllProgramSchedule: 'STORE_ALL_PROGRAM_SCHEDULE',
  },
  reducers: {
    setSelectedStartTime: to('selectedStartTime'),
    setSelectedEndTime: to('selectedEndTime'),
    setIs24H: to('is24H'),
    setActiveTab: to('activeTab'),
    setSchedulingInfo: to('schedulingInfo'),
    scheduleAdded: to('scheduleAdded'),
    storeLastProgramSaved: to('lastProgramSaved'),
    setOutcome: to('outcome'),

    sendScheduleProgram: request<ScheduledProgram>(),
    /** `payload` holds the fields to change. */
    editScheduledProgram: request<{ id: ScheduledProgram['id']; payload: ScheduledProgram; isActive: boolean }>(),
    deleteScheduledProgram: request<ScheduledProgram['id']>(),

    /** Asks for the schedules of an appliance or a group, of whichever kind they are. */
    readSchedules(state, { payload: id }: PayloadAction<string>) {
      state.readings[id] = 'loading';
    },
    endReading(state, { payload }: PayloadAction<{ id: string; reading: Reading }>) {
      state.readings[payload.id] = payload.reading;
    },
    /** A dashboard is sent them by their positions. */
    storeScheduleProgram(
      state,
      { payload }: PayloadAction<readonly ScheduledProgram[] | Record<string, ScheduledProgram>>,
    ) {
      state.scheduledPrograms = Object.values(payload);
    },
    storeAllProgramSchedule(
      state,
      { payload }: PayloadAction<{ scheduledPrograms: readonly ScheduledProgram[]; macAddress: string }>,
    ) {
      state.scheduledAllPrograms[payload.macAddress] = payload.scheduledPrograms;
    },
  },
  selectors: {
    selectedStartTime: (state) => state.selectedStartTime,
    selectedEndTime: (state) => state.selectedEndTime,
    is24H: (state) => state.is24H,
    activeTab: (state) => state.activeTab,
    scheduledPrograms: (state) => state.scheduledPrograms,
    getScheduledAllPrograms: (state) => state.scheduledAllPrograms,
    getScheduleAdded: (state) => state.scheduleAdded,
    getLastProgramSaved: (state) => state.lastProgramSaved,
    getSchedulingInfo: (state) => state.schedulingInfo,
    getReadingOf: (state, id: string) => state.readings[id],
    getOutcome: (state) => state.outcome,
  },
});

export function getActiveScheduledAllPrograms(state: AppState) {
  const macAddress = appliancesSlice.selectors.getActiveApplianceId(state);
  return macAddress === null ? undefined : scheduleSlice.selectors.getScheduledAllPrograms(state)[macAddress];
}
