import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type {
  HeatPumpErrorLog,
  HeatPumpSchedule,
  RoomCategory,
  RoomChange,
  WeeklySchedule,
  ZoneChange,
  Zones,
} from '@/services/model/records/heatPump';
import type { GlobalModeDraft } from '../model/GlobalModeDraft';

export const AIR_TO_WATER_STATE_KEY = 'airToWater';

/** A schedule that a room has left because its temperature was set by hand. */
export interface SuspendedSchedule extends WeeklySchedule {
  /** The thermostat's number. */
  idRoom: string;
  idZone: string;
  /** ISO 8601. */
  deleteAt: string;
}

interface AirToWaterState {
  /** Whose data these are. */
  macAddress?: string;
  zones?: Zones;
  categories?: readonly RoomCategory[];
  errorLog?: HeatPumpErrorLog;
  schedules: readonly HeatPumpSchedule[];
  /** Without it an empty list says nothing. */
  haveSchedulesCome?: boolean;
  schedulesManuals: readonly SuspendedSchedule[];
  scheduleGlobalMode?: GlobalModeDraft;
}

const initialState: AirToWaterState = { schedules: [], schedulesManuals: [] };

const to = settersOf<AirToWaterState>();

/** Of two zones with one id the later one counts. */
const zoneWith = ({ zones }: { zones?: Zones }, id: string) =>
  Object.values(zones ?? {}).findLast((zone) => zone.id === id);

/** What the cloud knows of the heat pump that is open, beside its status. */
export const airToWaterSlice = defineSlice({
  name: AIR_TO_WATER_STATE_KEY,
  initialState,
  reducers: {
    /** Leaves nothing of another heat pump. */
    turnTo(state, { payload }: PayloadAction<string>) {
      if (state.macAddress && state.macAddress !== payload)
        return { ...initialState, categories: state.categories, macAddress: payload };
      state.macAddress = payload;
    },
    storeZones: to('zones'),
    storeCategories: to('categories'),
    storeErrorLog: to('errorLog'),
    storeSchedule(state, { payload }: PayloadAction<readonly HeatPumpSchedule[]>) {
      return { ...state, schedules: payload, haveSchedulesCome: true };
    },
    /** They are kept on the device too. */
    storeSchedulesManuals: to('schedulesManuals'),
    storeScheduleGlobalMode: to('scheduleGlobalMode'),
    setRoom(state, { payload }: PayloadAction<RoomChange>) {
      const room = zoneWith(state, payload.zone)?.rooms.find(({ id }) => id === payload.roomId);
      if (room) Object.assign(room, { roomName: payload.roomName, category: payload.category });
    },
    setZone(state, { payload }: PayloadAction<{ zone: string; zoneName: string }>) {
      const zone = zoneWith(state, payload.zone);
      if (zone) zone.zoneName = payload.zoneName;
    },

    /** Of the open heat pump, unless another is named. */
    retrieveAtwSchedule: request<{ macAddress?: string } | undefined>(),
    insertAtwSchedule: request<HeatPumpSchedule>(),
    updateAtwSchedule: request<HeatPumpSchedule>(),
    deleteAtwSchedule: request<{ SK: string }>(),
    retrieveCategories: request(),
    retrieveErrorLog: request<{ macAddress: string }>(),
    updateRoom: request<RoomChange>(),
    updateZone: request<ZoneChange>(),
  },
  selectors: {
    getOwner: (state) => state.macAddress,
    getZones: (state) => state.zones,
    getCategories: (state) => state.categories,
    getErrorLog: (state) => state.errorLog,
    getSchedules: (state) => state.schedules,
    getHaveSchedulesCome: (state) => !!state.haveSchedulesCome,
    getSchedulesManuals: (state) => state.schedulesManuals,
    getScheduleGlobalMode: (state) => state.scheduleGlobalMode,
  },
});
