import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { knownOf, turnsTo, type OneAtATime } from '@/appliances/state/turnsTo';
import type {
  GlobalSchedule,
  HeatPumpErrorLog,
  HeatPumpSchedule,
  Room,
  RoomCategory,
  RoomChange,
  WeeklySchedule,
  Zone,
  ZoneChange,
  Zones,
} from '@/services/model/records/heatPump';
import type { GlobalModeDraft } from '../model/GlobalModeDraft';
import type { WeeklyForm } from '../schedules/model/weeklyForm';

export const AIR_TO_WATER_STATE_KEY = 'airToWater';

/** A schedule that was disabled for a room, because its temperature was set manually. */
export interface SuspendedSchedule extends WeeklySchedule {
  /** The thermostat's number. */
  idRoom: string;
  idZone: string;
  /** ISO 8601. */
  deleteAt: string;
}

/** A change that is put onto the schedule as the service has it by then: another phone may have changed the rest. */
export type ScheduleChange = Pick<HeatPumpSchedule, 'SK' | 'macAddress'> &
  (
    | { active: boolean }
    /** The fields that were changed in the editor, and the schedule as it showed it. */
    | { edited: Partial<WeeklyForm>; shown: WeeklySchedule }
    /** The same for one of the whole heat pump, whose fields are those of its form. */
    | { parts: Partial<GlobalSchedule>; shown: GlobalSchedule }
    /** The ids of the rooms that leave it. */
    | { leaving: readonly string[] }
    /** The room that joins it, the heat pump's zones, and the other rooms for which it may be enabled too. */
    | { joining: Room['id']; zones: Zones; along: readonly string[] }
  );

interface AirToWaterState extends OneAtATime {
  zones?: Zones;
  categories?: readonly RoomCategory[];
  errorLog?: HeatPumpErrorLog;
  schedules: readonly HeatPumpSchedule[];
  /** Whether the schedules are loaded, to distinguish that from an empty list. */
  haveSchedulesCome?: boolean;
  schedulesManuals: readonly SuspendedSchedule[];
  scheduleGlobalMode?: GlobalModeDraft;
}

const initialState: AirToWaterState = { schedules: [], schedulesManuals: [], others: {} };

const to = settersOf<AirToWaterState>();

/** If two zones have the same id, the later one is used. */
const zoneWith = ({ zones }: { zones?: Zones }, id: Zone['id']) =>
  Object.values(zones ?? {}).findLast((zone) => String(zone.id) === String(id));

/** The cloud's data about the active heat pump, apart from its status. */
export const airToWaterSlice = defineSlice({
  name: AIR_TO_WATER_STATE_KEY,
  initialState,
  reducers: {
    turnTo: turnsTo<AirToWaterState>({
      zones: undefined,
      errorLog: undefined,
      schedules: [],
      haveSchedulesCome: undefined,
      schedulesManuals: [],
    }),
    storeZones: to('zones'),
    storeCategories: to('categories'),
    storeErrorLog: to('errorLog'),
    storeSchedule(state, { payload }: PayloadAction<readonly HeatPumpSchedule[]>) {
      return { ...state, schedules: payload, haveSchedulesCome: true };
    },
    /** These are also stored on the device. */
    storeSchedulesManuals: to('schedulesManuals'),
    storeScheduleGlobalMode: to('scheduleGlobalMode'),
    setRoom(state, { payload }: PayloadAction<RoomChange>) {
      const room = zoneWith(state, payload.zone)?.rooms.find(({ id }) => String(id) === String(payload.roomId));
      if (room) Object.assign(room, { roomName: payload.roomName, category: payload.category });
    },
    setZone(state, { payload }: PayloadAction<{ zone: string; zoneName: string }>) {
      const zone = zoneWith(state, payload.zone);
      if (zone) zone.zoneName = payload.zoneName;
    },

    /** By default for the active heat pump. */
    retrieveAtwSchedule: request<{ macAddress?: string } | undefined>(),
    insertAtwSchedule: request<HeatPumpSchedule>(),
    updateAtwSchedule: request<HeatPumpSchedule>(),
    changeAtwSchedule: request<ScheduleChange>(),
    deleteAtwSchedule: request<{ SK: string; macAddress?: string }>(),
    retrieveCategories: request(),
    retrieveErrorLog: request<{ macAddress: string }>(),
    updateRoom: request<RoomChange>(),
    updateZone: request<ZoneChange>(),
  },
  selectors: {
    getOwner: (state) => state.owner,
    getZones: (state) => state.zones,
    getCategories: (state) => state.categories,
    getErrorLog: (state) => state.errorLog,
    getSchedules: (state) => state.schedules,
    getSchedulesOf: (state, macAddress: string) => knownOf(state, macAddress).schedules ?? [],
    getHaveSchedulesCome: (state) => !!state.haveSchedulesCome,
    getSchedulesManuals: (state) => state.schedulesManuals,
    getScheduleGlobalMode: (state) => state.scheduleGlobalMode,
  },
});
