import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { openApplianceEpic } from '@/programs/favourites/openApplianceEpic';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { httpClients } from '@/services/httpClients';
import { airPurifierSlice, type Reading } from './state/airPurifierSlice';

const { actions, selectors } = airPurifierSlice;
const { airPurifierMicroservice, authMicroservice, cronMicroservice } = httpClients;
const { setOutcome } = scheduleSlice.actions;

const unread = (reading: Reading) => () => [actions.readingFailed(reading)];

const ofOpenPurifier =
  <Answer>(store: (answer: Answer) => Action) =>
  (answer: Answer, _: unknown, state: AppState) => [
    actions.turnTo(appliancesSlice.selectors.getActiveApplianceId(state)),
    store(answer),
  ];

/** The general error message is also shown to people who have left the page meanwhile. */
const refused = () => [setOutcome('failed'), appliancesSlice.actions.setHttpError(true)];
const thenRead = (retrieve: () => Action) => ({ store: () => [setOutcome('saved'), retrieve()], onFailure: refused });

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
  openApplianceEpic('setScheduleAP', {
    on: actions.sendScheduleAP,
    call: (macAddress, schedule) =>
      cronMicroservice.sendScheduleAP({ ...schedule, macAddress, timezoneOffset: new Date().getTimezoneOffset() }),
    ...thenRead(actions.retrieveScheduledDataAP),
  }),
  openApplianceEpic('deleteSchedulation', {
    on: actions.deleteSchedulation,
    call: (macAddress, type) => cronMicroservice.deleteSchedulation({ macAddress, type }),
    ...thenRead(actions.retrieveScheduledDataAP),
  }),

  openApplianceEpic('retrieveReminders', {
    on: actions.retrieveReminders,
    call: (macAddress) => cronMicroservice.getQBreviaData(macAddress),
    store: ofOpenPurifier(actions.storeReminders),
    onFailure: unread('reminders'),
  }),
  openApplianceEpic('sendCreationRoom', {
    on: actions.sendCreationRoom,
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
    call: (contacts) => authMicroservice.sendPhoneNumbers({ contacts }),
    store: ({ payload }) => [actions.storePhoneNumbers(payload), setOutcome('saved')],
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
