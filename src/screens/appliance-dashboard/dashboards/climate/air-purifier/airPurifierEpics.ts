import type { Action } from '@reduxjs/toolkit';
import { map, of, switchMap, type Observable } from 'rxjs';
import type { AlertContact } from '@/account/model/alertContacts';
import type { AllergyConsent } from '@/account/model/AllergyConsent';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { openApplianceEpic } from '@/programs/favourites/openApplianceEpic';
import { about, isOpen } from '@/scheduling/ownedRequests';
import { httpClients } from '@/services/httpClients';
import type { Answer } from '@/services/model/endpoint';
import { withChange } from './model/contactSlots';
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

interface ChangeRow<Payload> {
  on: RequestRow<Payload, unknown>['on'];
  call: (macAddress: string, payload: Payload) => Observable<Answer<unknown>>;
  thenRead: () => Action;
}

/** A change of the open purifier. It's sent at once, as another appliance may be open later. */
const changeEpic = <Payload>(name: string, { on, call, thenRead }: ChangeRow<Payload>) =>
  requestEpic(name, {
    on,
    order: 'sideBySide',
    call: (payload, state) => about(state, (macAddress) => call(macAddress, payload)),
    store: ({ id }, _, state) => (isOpen(state, id) ? thenRead() : undefined),
    rereads: thenRead,
  });

const storedContacts = (state: AppState): Observable<readonly AlertContact[]> =>
  demoSlice.selectors.getIsDemoMode(state)
    ? of(selectors.getPhoneNumbers(state)?.contacts ?? [])
    : authMicroservice.getPhoneNumbers().pipe(map(({ data }) => data.payload?.contacts ?? []));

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
    order: 'inTurn',
    // The request replaces the whole list, which another phone may have changed.
    call: (change, state) =>
      storedContacts(state).pipe(
        switchMap((stored) => {
          const contacts = withChange(stored, change);
          if (!contacts) throw new Error('the contacts have been changed on another phone');
          return authMicroservice
            .sendPhoneNumbers({ contacts })
            .pipe(
              map(({ data, ...answer }) => ({ ...answer, data: data.payload?.contacts ? data.payload : { contacts } })),
            );
        }),
      ),
    store: (contacts) => actions.storePhoneNumbers(contacts),
    onFailure: () => [actions.retrievePhoneNumbers()],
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
    call: (given: AllergyConsent | void) =>
      given
        ? authMicroservice
            .sendPrivacyAgreement({ allergicProfile: given })
            .pipe(map((answer) => ({ ...answer, data: { payload: { allergicProfile: given } } })))
        : authMicroservice.getPrivacyAgreement(),
    store: ({ payload }) => actions.storePrivacyAgreement(payload?.allergicProfile ?? {}),
    onFailure: (_, given) => (given ? [] : [actions.readingFailed('agreement')]),
  }),
];
