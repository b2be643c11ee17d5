import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { ApplianceMaintenance } from '../model/ApplianceMaintenance';

export const MAINTENANCE_STATE_KEY = 'maintenance';

export interface MaintenanceRecord extends Partial<ApplianceMaintenance> {
  checkupRequired?: boolean;
  isShowToastSuccessfullyTabs?: boolean;
  loader?: boolean;
  hasLoadFailed?: boolean;
  isSavingTabs?: boolean;
  /** A reset or a change of the tabs has failed, and the person hasn't been told yet. */
  hasChangeFailed?: boolean;
}

export interface CounterReset {
  applianceId?: string;
  counterName?: string;
  eventName?: string;
}

type State = Record<string, MaintenanceRecord | undefined>;
type ValueOf<Value> = { macAddress: string; value: Value };

const initialState: State = {};

/** Stores the payload in this field of the appliance's record. */
const to =
  <Field extends keyof MaintenanceRecord>(field: Field) =>
  (state: State, { payload: { macAddress, value } }: PayloadAction<ValueOf<MaintenanceRecord[Field]>>) => {
    state[macAddress] = { ...state[macAddress], [field]: value };
  };

/**
 * The maintenance data of each appliance, by MAC address. Don't rename the action types: notices from the cloud refer
 * to them.
 */
export const maintenanceSlice = defineSlice({
  name: MAINTENANCE_STATE_KEY,
  initialState,
  oddTypes: { startResetCounterCleaningManteinance: 'maintenance/RESET_CLEANING_COUNTER_MAINTENANCE' },
  reducers: {
    setCheckupRequired: request<ValueOf<boolean>>(),
    retrieveCheckupRequired: request<string>(),
    storeCheckupRequired: to('checkupRequired'),

    retrieveMaintenance(state, { payload: macAddress }: PayloadAction<string>) {
      state[macAddress] = { ...state[macAddress], hasLoadFailed: false };
    },
    storeMaintenance(state, action: PayloadAction<{ macAddress: string; payload?: Partial<ApplianceMaintenance> }>) {
      const { macAddress, payload } = action.payload;
      state[macAddress] = { ...state[macAddress], ...payload, isShowToastSuccessfullyTabs: false };
    },
    setLoader: to('loader'),
    setHasLoadFailed: to('hasLoadFailed'),

    sendTabs: request<number>(),
    storeTabs: to('tabs'),
    setIsSavingTabs: to('isSavingTabs'),
    setIsShowToastSuccessfullyTabs: to('isShowToastSuccessfullyTabs'),

    /** Resets a counter of the named appliance, else of the active one. */
    startResetCounterCleaningManteinance: request<CounterReset>(),
    /** Tells the cloud that the coils of this air scanner have been cleaned. */
    putAsCleanCoilDustReminder: request<string>(),
    setHasChangeFailed: to('hasChangeFailed'),
  },
  selectors: {
    getMaintenanceOf: (state, macAddress: string) => state[macAddress],
  },
});
