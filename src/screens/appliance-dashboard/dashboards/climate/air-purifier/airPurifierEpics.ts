/*
 * Connects the purifier's actions to the services: a request goes out for an action, and its
 * answer comes back as actions for the slice. Readings store their answer or are marked as failed,
 * while changes to schedules and rooms cause a new reading, so the slice shows what the service
 * holds. Schedules, rooms and air quality belong to an appliance and are requested by its MAC
 * address; contacts and consent belong to the account, and their changes run in turn.
 */
import type { Action } from '@reduxjs/toolkit';
import { map, of } from 'rxjs';
import type { AllergyConsent } from '@/account/model/AllergyConsent';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { changeStored } from '@/app/frame/changeStored';
import { requestEpic } from '@/app/frame/requestEpic';
import { applianceEpic, openApplianceEpic } from '@/appliances/applianceEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { homeClock } from '@/scheduling/model/homeClock';
import { httpClients } from '@/services/httpClients';
import type { NewPurifierSchedule } from '@/services/model/records/purifier';
import { withChange } from './model/contactSlots';
import { airPurifierSlice, type Reading } from './state/airPurifierSlice';

const { actions, selectors } = airPurifierSlice;
const { airPurifierMicroservice, authMicroservice, cronMicroservice } = httpClients;

/**
 * Builds a failure handler that marks one reading as failed, so that its page can offer another
 * try.
 */
const unread = (reading: Reading) => () => [actions.readingFailed(reading)];

/** For a change of the open purifier. It's sent at once, as another appliance may be open later. */
const thenRead = (read: () => Action) => ({ order: 'sideBySide', store: () => read(), rereads: () => read() }) as const;

/**
 * Used both for the request and for the offset that is remembered afterwards, so the two can't
 * differ.
 */
const offsetOf = ({ timezoneOffset }: NewPurifierSchedule) => homeClock(timezoneOffset).offset;

/**
 * In demo mode the contacts from the store are wrapped like an answer of the service, so
 * changeStored treats both sources alike.
 */
const storedContacts = (state: AppState) =>
  demoSlice.selectors.getIsDemoMode(state)
    ? of({ status: 200, data: { payload: selectors.getPhoneNumbers(state) } })
    : authMicroservice.getPhoneNumbers();

export const airPurifierEpics = [
  defineEpic('turnToPurifier', appliancesSlice.actions.setActiveApplianceId, 'latest', ({ payload }) => [
    actions.turnTo(payload),
  ]),

  openApplianceEpic('retrieveAirQuality', {
    on: actions.retrieveAirQuality,
    call: (macAddress) => airPurifierMicroservice.getAirQuality(macAddress),
    store: (data) => actions.storeAirQuality(data),
    onFailure: unread('airQuality'),
  }),

  openApplianceEpic('retrieveScheduledDataAP', {
    on: actions.retrieveScheduledDataAP,
    call: (macAddress) => cronMicroservice.getScheduledDataAP(macAddress),
    store: (data) => actions.storeScheduleAP(data),
    onFailure: unread('scheduledPrograms'),
  }),
  applianceEpic('setScheduleAP', {
    on: actions.sendScheduleAP,
    order: 'sideBySide',
    // The offset stands after the spread and so replaces the schedule's own, which may be missing.
    call: (macAddress, schedule) =>
      cronMicroservice.sendScheduleAP({ ...schedule, macAddress, timezoneOffset: offsetOf(schedule) }),
    // The offset is stored under the purifier that the schedule was sent for, even if another one
    // is open by now. The programs are read again only while it's still open, because that action
    // carries no MAC address and would read those of whichever appliance is open.
    store: (_, schedule, _state, { id: macAddress, isOpen }) => [
      actions.storeScheduleOffset({ macAddress, type: schedule.type, offset: offsetOf(schedule) }),
      ...(isOpen ? [actions.retrieveScheduledDataAP()] : []),
    ],
    rereads: () => actions.retrieveScheduledDataAP(),
  }),
  openApplianceEpic('deleteSchedulation', {
    on: actions.deleteSchedulation,
    call: (macAddress, type) => cronMicroservice.deleteSchedulation({ macAddress, type }),
    ...thenRead(actions.retrieveScheduledDataAP),
  }),

  openApplianceEpic('retrieveReminders', {
    on: actions.retrieveReminders,
    call: (macAddress) => cronMicroservice.getQBreviaData(macAddress),
    store: (data) => actions.storeReminders(data),
    onFailure: unread('reminders'),
  }),
  openApplianceEpic('sendCreationRoom', {
    on: actions.sendCreationRoom,
    // The room needs no date from the caller: it gets the moment of sending, in UTC.
    call: (macAddress, room) =>
      cronMicroservice.sendCreationRoom({ ...room, macAddress, date: new Date().toISOString() }),
    ...thenRead(actions.retrieveReminders),
  }),
  openApplianceEpic('setReminder', {
    on: actions.setReminder,
    call: (macAddress, reminder) => cronMicroservice.editReminderRoom({ ...reminder, macAddress }),
    ...thenRead(actions.retrieveReminders),
  }),
  openApplianceEpic('deleteCreatedRoom', {
    on: actions.deleteCreatedRoom,
    call: (macAddress, roomId) => cronMicroservice.deleteCreatedRoom({ roomId, macAddress }),
    ...thenRead(actions.retrieveReminders),
  }),

  requestEpic('retrievePhoneNumbers', {
    on: actions.retrievePhoneNumbers,
    call: () => authMicroservice.getPhoneNumbers(),
    store: ({ payload }) => actions.storePhoneNumbers(payload ?? {}),
    onFailure: unread('phoneNumbers'),
  }),
  requestEpic('sendPhoneNumbers', {
    on: actions.sendPhoneNumbers,
    order: 'inTurn',
    // The change is applied to the contacts as the account has them now, not to the phone's copy,
    // so one that was added elsewhere survives. If they can't be read, nothing is sent. Without
    // the order 'inTurn', two quick changes could start from the same list, and the later save
    // would undo the earlier one.
    call: (change, state) =>
      changeStored(
        storedContacts(state),
        ({ payload }) => withChange(payload?.contacts ?? [], change),
        (contacts) => authMicroservice.sendPhoneNumbers({ contacts }),
      ),
    // Prefers the contacts in the service's answer; if it has none, the list that was just sent is
    // stored.
    store: ({ sent: contacts, body: { payload } }) =>
      actions.storePhoneNumbers(payload?.contacts ? payload : { contacts }),
    rereads: () => actions.retrievePhoneNumbers(),
  }),
  requestEpic('retrievePrefixNumbers', {
    on: actions.retrievePrefixNumbers,
    call: () => authMicroservice.getAllPrefixPhone(),
    store: ({ payload }) => actions.storePrefixNumbers(payload),
    onFailure: unread('allPrefix'),
  }),

  /**
   * Reads the consent each time, as it can be withdrawn elsewhere. In turn, so that the account has received a new consent
   * before it's read again.
   */
  requestEpic('privacyAgreement', {
    on: [actions.retrievePrivacyAgreement, actions.sendPrivacyAgreement],
    order: 'inTurn',
    // One epic serves both actions: with a consent it sends, without one it reads. The answer to
    // sending is replaced by the given consent in the shape of a reading, so store can handle both
    // in the same way.
    call: (given: AllergyConsent | void) =>
      given
        ? authMicroservice
            .sendPrivacyAgreement({ allergicProfile: given })
            .pipe(map((answer) => ({ ...answer, data: { payload: { allergicProfile: given } } })))
        : authMicroservice.getPrivacyAgreement(),
    // Without an allergic profile an empty object is stored, which leaves the consent undefined.
    store: ({ payload }) => actions.storePrivacyAgreement(payload?.allergicProfile ?? {}),
    // A refused change isn't a failed reading, so it leaves the status of the agreement alone.
    onFailure: (_, given) => (given ? [] : [actions.readingFailed('agreement')]),
  }),
];
