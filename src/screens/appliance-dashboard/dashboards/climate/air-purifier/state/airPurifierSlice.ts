/*
 * Keeps what has been read for the open purifier, and declares the actions with which the screens
 * ask for data and changes. For a reading, a retrieve action clears the mark of an earlier
 * failure, and then either a store action brings the data or `readingFailed` sets the mark.
 * `getStatusOf` derives the status from the data and the mark, so there is no loading flag to keep
 * in step. Only the time zone offsets are persisted.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { AlertContacts, PhonePrefix } from '@/account/model/alertContacts';
import type { AllergyConsent } from '@/account/model/AllergyConsent';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { turnsTo, type OneAtATime } from '@/appliances/state/turnsTo';
import type { Body } from '@/services/model/endpoint';
import type { AirQuality } from '@/services/model/records/air';
import type {
  CustomDiffuser,
  NewPurifierSchedule,
  PurifierRoom,
  PurifierSchedule,
  PurifierScheduleKind,
} from '@/services/model/records/purifier';
import type { ContactChange } from '../model/contactSlots';
import type { HumidifierChoice } from '../model/humidityLevels';
import type { RunningMode } from '../model/runningModes';

/**
 * Each name is also a field of the state, because `getStatusOf` looks the data up by it. A new
 * reading needs such a field, and an entry in the retrievals of `useReading`.
 */
export type Reading = 'airQuality' | 'scheduledPrograms' | 'reminders' | 'phoneNumbers' | 'allPrefix' | 'agreement';

/**
 * `OneAtATime` contributes `others` and `owner`. The offsets are looked up by `owner`, so it has
 * to match the address they were stored under.
 */
interface AirPurifierState extends OneAtATime {
  airQuality?: Body<AirQuality>;
  scheduledPrograms?: Body<PurifierSchedule>;
  reminders?: Body<PurifierRoom[]>;
  /** The time zones of the schedules, by purifier and kind: the service takes them, but doesn't return them. */
  scheduleOffsets: Record<string, number>;
  phoneNumbers?: AlertContacts;
  allPrefix?: readonly PhonePrefix[];
  /**
   * A missing entry means the same as false. Data outweighs the mark: with reminders loaded, their
   * status is undefined even if this is true for them. Without data, true gives 'failed' and
   * anything else 'loading'.
   */
  failedReadings: Partial<Record<Reading, boolean>>;
  /** The selected bars in the two outdoor charts. */
  AQIParam?: string;
  pollenParam?: string;
  /** The band that is highlighted in a chart's explanation. */
  AQIRange?: string;
  agreement?: AllergyConsent;
  /** If only `firstTime` is true, the dashboard asks for consent to store allergy data. */
  privacyAgree: { firstTime: boolean; confirmed: boolean };
}

/**
 * There is no data and no failure yet, so each reading starts as 'loading'.
 */
const initialState: AirPurifierState = {
  others: {},
  scheduleOffsets: {},
  failedReadings: {},
  privacyAgree: { firstTime: false, confirmed: false },
};

const to = settersOf<AirPurifierState>();
/**
 * Makes the reducer of a retrieve action. Clearing the mark turns 'failed' back into 'loading' on
 * a retry. Data that is already there isn't touched, so a page keeps showing it during a reload.
 */
const asksFor = (reading: Reading) => (state: AirPurifierState) => {
  state.failedReadings[reading] = false;
};

/** Phone numbers and health data must not be persisted. */
export const airPurifierSlice = defineSlice({
  name: 'airPurifier',
  initialState,
  persist: ['scheduleOffsets'],
  oddTypes: {
    retrieveReminders: 'airPurifier/RETRIEVE_REMINEDRS',
    retrievePrefixNumbers: 'airPurifier/RETRIEVE_PREFIX',
    retrieveScheduledDataAP: 'airPurifier/RETRIEVE_SCHEDULED_DATA_AP',
  },
  reducers: {
    turnTo: turnsTo<AirPurifierState>({ airQuality: undefined, scheduledPrograms: undefined, reminders: undefined }),
    // Leaves earlier data in place, so a failed reload doesn't replace a loaded page with an
    // error.
    readingFailed(state, { payload }: PayloadAction<Reading>) {
      state.failedReadings[payload] = true;
    },

    retrieveAirQuality: asksFor('airQuality'),
    storeAirQuality: to('airQuality'),
    setAQIParam: to('AQIParam'),
    setPollenParam: to('pollenParam'),
    setAQIRange: to('AQIRange'),

    retrieveScheduledDataAP: asksFor('scheduledPrograms'),
    storeScheduleAP: to('scheduledPrograms'),
    sendScheduleAP: request<NewPurifierSchedule>(),
    // The offset arrives with its own address instead of relying on `owner`, so it's filed under
    // the right purifier even if another one is open by then.
    storeScheduleOffset(
      state,
      { payload }: PayloadAction<{ macAddress: string; type: PurifierScheduleKind; offset: number }>,
    ) {
      // The key must be built exactly as in `getScheduleOffset`. The address 'own' and the kind
      // 'sleepMode' give 'own sleepMode'; a second save of that kind overwrites the first.
      state.scheduleOffsets[`${payload.macAddress} ${payload.type}`] = payload.offset;
    },
    deleteSchedulation: request<PurifierScheduleKind>(),

    retrieveReminders: asksFor('reminders'),
    storeReminders: to('reminders'),
    sendCreationRoom: request<{ roomName: string; active: boolean }>(),
    setReminder: request<{ id: string; roomName: string; active: boolean; date: string }>(),
    deleteCreatedRoom: request<string>(),

    retrievePhoneNumbers: asksFor('phoneNumbers'),
    storePhoneNumbers: to('phoneNumbers'),
    sendPhoneNumbers: request<ContactChange>(),
    retrievePrefixNumbers: asksFor('allPrefix'),
    storePrefixNumbers: to('allPrefix'),

    retrievePrivacyAgreement: asksFor('agreement'),
    sendPrivacyAgreement: request<AllergyConsent>(),
    storePrivacyAgreement: to('agreement'),
    setPrivacyAgree: to('privacyAgree'),

    /** An empty value stops the session. By default it's sent to the active appliance. */
    setAromaDiffuserParam: request<{ value: string; macAddress?: string }>(),
    sendCustomDiffuser: request<CustomDiffuser>(),
    setHumidifierParams: request<HumidifierChoice | null>(),
    sendAPmodality: request<RunningMode>(),
  },
  selectors: {
    getAirQuality: (state) => state.airQuality,
    getAQIParam: (state) => state.AQIParam,
    getPollenParam: (state) => state.pollenParam,
    getAQIRange: (state) => state.AQIRange,
    getScheduledPrograms: (state) => state.scheduledPrograms,
    // Undefined if no offset has been stored for the open purifier and this kind.
    getScheduleOffset: (state, type: PurifierScheduleKind): number | undefined =>
      state.scheduleOffsets[`${state.owner} ${type}`],
    // Returns the whole body, or undefined before the first reading. Callers take the rooms from
    // its `payload`.
    getReminders: (state) => state.reminders,
    getPhoneNumbers: (state) => state.phoneNumbers,
    getAllPrefix: (state) => state.allPrefix,
    getAgreement: (state) => state.agreement,
    getPrivacyAgree: (state) => state.privacyAgree,
    /** Undefined once the data is loaded. */
    getStatusOf: (state, reading: Reading) =>
      state[reading] ? undefined : state.failedReadings[reading] ? ('failed' as const) : ('loading' as const),
  },
});
