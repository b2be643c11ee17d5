/*
 * Answers for air purifiers: their schedules, the rooms with their reminders, and the account's
 * phone numbers and consents. Rooms are stored per appliance under the person, and an air purifier
 * gets the usual ones when its home is furnished. Creating, editing and deleting then work on that
 * same list.
 */
import { authDemoAnswers } from '@/account/AuthDemoAnswers';
import { authEndpoints } from '@/account/model/authEndpoints';
import { usualRooms } from '@/services/clients/CronDemoAnswers';
import { cronEndpoints } from '@/services/model/cronEndpoints';
import type { PurifierScheduleKind } from '@/services/model/records/purifier';
import { kept, saved } from '../api/answers';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';
import { purifierScheduleOf, roomsAddress, roomsOf } from '../schedules/purifierPlans';

const handlers: Handlers<typeof cronEndpoints> = {
  getScheduledDataAP({ person, path }) {
    const scheduleOf = (kind: PurifierScheduleKind) => purifierScheduleOf(person, path.macAddress, kind);
    // The two differ when nothing is planned: the aroma diffuser falls back to an empty object,
    // while sleep mode is passed on as found.
    return { payload: { aromaDiffuser: scheduleOf('aromaDiffuser') ?? {}, sleepMode: scheduleOf('sleepMode') } };
  },
  sendScheduleAP: kept(),

  getQBreviaData: ({ person, query }) => ({ payload: roomsOf(person, query.macAddress) }),
  // Marks the room as the person's own, which later allows renaming and deleting it.
  sendCreationRoom: ({ person, body: { macAddress, roomName, active, date } }) => ({
    payload: person.records.add(roomsAddress(macAddress), { name: roomName, active, date, editable: true }),
  }),
  // The room is looked up under the address in the body, with the id from the path.
  editReminderRoom({ person, path, body: { macAddress, roomName, active, date } }) {
    const room = roomsOf(person, macAddress).find(({ id }) => id === path.id);
    if (!room) throw new Refusal(404, { message: 'No such room' });
    // A room that isn't editable silently keeps its name, but its reminder can still be switched
    // and dated.
    const name = room.editable ? roomName : room.name;
    return { payload: person.records.merge(`${roomsAddress(macAddress)}/${room.id}`, { name, active, date }) };
  },
  deleteCreatedRoom({ person, path, body: { macAddress } }) {
    // A room that isn't editable gets the same 404 as one that doesn't exist.
    if (!roomsOf(person, macAddress).some(({ id, editable }) => id === path.roomId && editable))
      throw new Refusal(404, { message: 'No such room of your own' });
    return { payload: person.records.remove(`${roomsAddress(macAddress)}/${path.roomId}`) };
  },
};

const accountHandlers: Handlers<typeof authEndpoints> = {
  getPhoneNumbers: saved('payload', { contacts: [] }),
  sendPhoneNumbers: kept(),
  getPrivacyAgreement: saved('payload'),
  // Requests for other consents contain an empty `allergicProfile`, which must not delete the stored one.
  sendPrivacyAgreement({ person, address, body }) {
    // Has to be read before the merge below. New fields win over stored ones, an empty profile
    // changes nothing, and with nothing stored yet the result is just what was sent.
    const before = person.records.read(address) as typeof body | undefined;
    const allergicProfile = { ...before?.allergicProfile, ...body.allergicProfile };
    return { payload: person.records.merge(address, { ...body, allergicProfile }) };
  },
};

export const feature: Feature = () => ({
  clients: [serve('schedule', cronEndpoints, handlers), serve('auth', authEndpoints, accountHandlers, authDemoAnswers)],
  // Other types of appliance get no rooms.
  furnishAppliance({ macAddress, record }, { person }) {
    if (record.applianceTypeName === 'AP') person.records.addAll(roomsAddress(macAddress), usualRooms);
  },
});
