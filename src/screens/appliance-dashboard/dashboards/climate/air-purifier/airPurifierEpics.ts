import type { Action } from '@reduxjs/toolkit';
import type { Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { openApplianceEpic } from '@/programs/favourites/openApplianceEpic';
import { about, isOpen, refused as notSaved, saved } from '@/scheduling/ownedRequests';
import { httpClients } from '@/services/httpClients';
import type { Answer } from '@/services/model/endpoint';
import { airPurifierSlice, type Reading } from './state/airPurifierSlice';

const { actions, selectors } = airPurifierSlice;
const { airPurifierMicroservice, authMicroservice, cronMicroservice } = httpClients;

const unread = (reading: Reading) => () => [actions.readingFailed(reading)];

const ofOpenPurifier =
  <Data>(store: (data: Data) => Action) =>
  (data: Data, _: unknown, state: AppState) => [
    actions.turnTo(appliancesSlice.selectors.getActiveApplianceId(state)),
    store(data),
  ];

/** The general error message is also shown to people who have left the page meanwhile. */
const refused = () => [...notSaved(), appliancesSlice.actions.setHttpError(true)];

interface ChangeRow<Payload> {
  on: RequestRow<Payload, unknown>['on'];
  call: (macAddress: string, payload: Payload) => Observable<Answer<unknown>>;
  thenRead: () => Action;
}

/** A change of the open purifier. Its outcome is told even if another appliance has been opened meanwhile. */
const changeEpic = <Payload>(name: string, { on, call, thenRead }: ChangeRow<Payload>) =>
  requestEpic(name, {
    on,
    call: (payload, state) => about(state, (macAddress) => call(macAddress, payload)),
    store: ({ id }, _, state) => [saved(), ...(isOpen(state, id) ? [thenRead()] : [])],
    onFailure: refused,
  });

export const airPurifierEpics = [
  defineEpic('turnToPurifier', appliancesSlice.actions.setActiveApplianceId, 'latest', ({ payload }) => [
    actions.turnTo(payload),
  ]),

  openApplianceEpic('retrieveAirQuality', {
    on: actions.retrieveAirQuality,
    call: (macAddress) => airPurifierMicroservice.getAirQuality(macAddress),
    store: ofOpenPurifier(actions.storeAirQuality),
    onFailure: unread('airQuality'),
  }),

  openApplianceEpic('retrieveScheduledDataAP', {
    on: actions.retrieveScheduledDataAP,
    call: (macAddress) => cronMicroservice.getScheduledDataAP(macAddress),
    store: ofOpenPurifier(actions.storeScheduleAP),
    onFailure: unread('scheduledPrograms'),
  }),
  changeEpic('setScheduleAP', {
    on: actions.sendScheduleAP,
    call: (macAddress, schedule) =>
      cronMicroservice.sendScheduleAP({ ...schedule, macAddress, timezoneOffset: new Date().getTimezoneOffset() }),
    thenRead: actions.retrieveScheduledDataAP,
  }),
  changeEpic('deleteSchedulation', {
    on: actions.deleteSchedulation,
    call: (macAddress, type) => cronMicroservice.deleteSchedulation({ macAddress, type }),
    thenRead: actions.retrieveScheduledDataAP,
  }),

  openApplianceEpic('retrieveReminders', {
    on: actions.retrieveReminders,
    call: (macAddress) => cronMicroservice.getQBreviaData(macAddress),
    store: ofOpenPurifier(actions.storeReminders),
    onFailure: unread('reminders'),
  }),
  changeEpic('sendCreationRoom', {
    on: actions.sendCreationRoom,
    call: (macAddress, room) =>
      cronMicroservice.sendCreationRoom({ ...room, macAddress, date: new Date().toISOString() }),
    thenRead: actions.retrieveReminders,
  }),
  changeEpic('setReminder', {
    on: actions.setReminder,
    call: (macAddress, reminder) => cronMicroservice.editReminderRoom({ ...reminder, macAddress }),
    thenRead: actions.retrieveReminders,
  }),
  changeEpic('deleteCreatedRoom', {
    on: actions.deleteCreatedRoom,
    call: (macAddress, roomId) => cronMicroservice.deleteCreatedRoom({ roomId, macAddress }),
    thenRead: actions.retrieveReminders,
  }),

  requestEpic('retrievePhoneNumbers', {
    on: actions.retrievePhoneNumbers,
    call: () => authMicroservice.getPhoneNumbers(),
    store: ({ payload }) => actions.storePhoneNumbers(payload ?? {}),
    onFailure: unread('phoneNumbers'),
  }),
  requestEpic('sendPhoneNumbers', {
    on: actions.sendPhoneNumbers,
    call: (contacts) => authMicroservice.sendPhoneNumbers({ contacts }),
    store: ({ payload }) => [actions.storePhoneNumbers(payload), saved()],
    onFailure: refused,
  }),
  requestEpic('retrievePrefixNumbers', {
    on: actions.retrievePrefixNumbers,
    call: () => authMicroservice.getAllPrefixPhone(),
    store: ({ payload }) => actions.storePrefixNumbers(payload),
    onFailure: unread('allPrefix'),
  }),

  requestEpic('retrievePrivacyAgreement', {
    on: actions.retrievePrivacyAgreement,
    call: (_, state) =>
      selectors.getAgreement(state) || demoSlice.selectors.getIsDemoMode(state)
        ? undefined
        : authMicroservice.getPrivacyAgreement(),
    // Ignored if consent was given meanwhile, as that is newer than this response.
    store: ({ payload }, _, state) =>
      actions.storePrivacyAgreement(selectors.getAgreement(state) ?? payload?.allergicProfile ?? {}),
  }),
  requestEpic('sendPrivacyAgreement', {
    on: actions.sendPrivacyAgreement,
    call: (allergicProfile) => authMicroservice.sendPrivacyAgreement({ allergicProfile }),
  }),
];
