/*
 * Answers the app's requests about appliances: reading and changing them, commanding them, and
 * keeping favourites, history and groups. Handlers that need one appliance mostly get it through
 * the local `find`, which turns a miss into a 404, and `update` builds on that. Favourites and
 * groups live in the person's own records, mostly under the address of the request, so the
 * addresses written out here have to agree with the endpoints' paths. The feature at the end gives
 * the same data to the home and dashboard modules, and puts favourites into lived-in homes.
 */
import { favouritesOf } from '@/appliances/demo/demoCommands';
import type { Reminder } from '@/appliances/favourites/model/Reminder';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import { appliancesEndpoints, type FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import { reminderAddress } from '../api/reminderAddress';
import { usualModelOf } from '../appliances/catalogue';
import { orderedBy, standingOf } from '../appliances/groupOrders';
import type { Cloud } from '../Cloud';
import { arrivalOf } from '../enrollment/arrivalOf';
import type { Feature } from '../Feature';
import { groupRecord } from '../homes/groupRecord';
import { Refusal } from '../http/Refusal';

/**
 * Disenrolling and the dashboard reach groups through this address, while the group endpoints use
 * the address of their request. Both must lead to the same records.
 */
const GROUPS = 'api/commands/appliance-group';

/**
 * An entry without a command counts as no start, instead of causing an error.
 */
const isStart = ({ command }: CommandHistory) => command?.commandName === 'startProgram';
/** Starts by an oven's camera recognition are only listed when they are explicitly requested. */
const isPlainStart = (entry: CommandHistory) =>
  isStart(entry) && entry.command?.ancillaryParameters?.programFamily !== 'tolvitaste';
/**
 * The dashboard and the furnishing use this address; `retrieveFavoriteCommands` lists whatever
 * lies at its request's address.
 */
const favouritesAt = (macAddress: string) => `api/commands/appliance/${macAddress}/favourite`;

/** People can only access their own appliances; for others the answer is 404. */
function handlers({ homes, commands, nearby }: Cloud): Handlers<typeof appliancesEndpoints> {
  // Throws rather than returning undefined, so callers can use the result without a check of their
  // own.
  const find = (macAddress: string | undefined, person: Person) => {
    const appliance = homes.find(macAddress, person);
    if (!appliance) throw new Refusal(404, { message: `No appliance ${macAddress}` });
    return appliance;
  };

  // Changes the live record in place and returns it whole, so `find` shows the new values from
  // then on.
  const update = (macAddress: string | undefined, person: Person, changes: Partial<Appliance>) => {
    const { record } = find(macAddress, person);
    // Attributes are merged one level deep, because the assignment below would otherwise replace
    // them all. With { a: 1, b: 2 } stored, a change of { b: 3 } leaves { a: 1, b: 3 }.
    const attributes = changes.attributes ? { ...record.attributes, ...changes.attributes } : record.attributes;
    // The stored macAddress comes last, so that a body with a different one can't rename the
    // record.
    return Object.assign(record, { ...changes, attributes, macAddress: record.macAddress });
  };

  return {
    appliancesList: ({ person }) => ({
      payload: { appliances: homes.of(person).map((appliance) => appliance.snapshot()) },
    }),
    retrieveAppliance({ person, path, query }) {
      // Looks in the homes directly, not through `find`: during enrollment the appliance may not
      // be in a home yet, which must not end in a 404.
      if (query.scope === 'enrollment')
        return { payload: { appliance: arrivalOf(homes.find(path.macAddress, person), nearby) } };
      return { payload: { appliance: find(path.macAddress, person).snapshot() } };
    },
    // A type without a usual model gets empty options, not an error.
    appliancesOptions: ({ path }) => ({
      payload: { options: usualModelOf(path.applianceType)?.options ?? {} },
    }),
    retrieveApplianceModel: ({ person, query }) => ({
      payload: find(query.macAddress, person).commands.applianceModel,
    }),
    retrieveApplianceModelDictionary: ({ person, query }) => ({
      payload: find(query.macAddress, person).commands,
    }),

    disenrollAppliance({ person, path }) {
      const { record, macAddress } = find(path.id, person);
      // Being able to find an appliance isn't enough to remove it. The record's PK must name this
      // very person, so others who have access get a 409 and nothing is changed.
      if (record.PK !== `user#${person.identityId}`) throw new Refusal(409, { message: 'It belongs to somebody else' });
      homes.remove(macAddress);
      person.records.remove(`api/commands/appliance/${macAddress}`);
      // Groups refer to their members by macAddress, so the removed one is taken out of each group
      // of this person. A group of [A, B] becomes [B]; one that held only A stays, with an empty
      // list.
      for (const group of person.records.list(GROUPS) as ApplianceGroupRecord[]) {
        const appliances = group.appliances.filter((member) => member !== macAddress);
        person.records.replace(`${GROUPS}/${group.id}`, { ...group, appliances });
      }
      return { payload: { resultCode: '0' } };
    },

    updateAppliance: ({ person, body }) => ({ payload: update(body.macAddress, person, body) }),
    updateApplianceParameters: ({ person, path, body }) => ({ payload: update(path.macAddress, person, body) }),
    updateApplianceName: ({ person, path, body }) => ({
      payload: update(path.macAddress, person, { nickName: body.name }),
    }),
    // `update` returns the whole record, but the answer has only the two fields of each appliance,
    // in the order of the request.
    renameAppliances: ({ person, body }) => ({
      payload: body.map(({ macAddress, nickName }: Record<'macAddress' | 'nickName', string>) => {
        update(macAddress, person, { nickName });
        return { macAddress, nickName };
      }),
    }),

    async sendCommand({ person, body }) {
      // The command is awaited, so a refusal reaches the app instead of the result code '0'.
      await commands.send(find(body.macAddress, person), body);
      return { payload: { resultCode: '0' } };
    },
    async sendCommandMultilevel({ person, body }) {
      await commands.send(find(body.macAddress, person), body);
      return { payload: { resultCode: '0' } };
    },
    async sendGroupCommand({ person, path, body }) {
      // Each command names its own appliance, which must be this person's. The group's id goes
      // along through `orderedBy`.
      const send = (command: CommandPayload) =>
        commands.send(find(command.macAddress, person), orderedBy(path.groupId, command));
      // The commands are sent side by side, and '0' is answered only once all of them have
      // succeeded.
      await Promise.all(body.commands.map(send));
      return { payload: { resultCode: '0' } };
    },

    // Both filters keep nothing but program starts; the query only decides whether those by camera
    // recognition are among them.
    retrieveLastCommands: ({ person, path, query }) => ({
      payload: {
        history: find(path.macAddress, person).history.filter(query.showTolviTasteCommands ? isStart : isPlainStart),
      },
    }),
    retrieveLastActivity: ({ person, query }) => ({
      payload: find(query.macAddress, person).record.lastActivity ?? {},
    }),
    retrieveFavoriteCommands: ({ person, address }) => ({
      payload: { favourites: person.records.list(address) as FavoriteCommand[] },
    }),
    // The reminder has an address of its own in the same records, and is joined to the favourite
    // only for this answer. Without one, the field is undefined.
    retrieveFavoriteDetail: ({ person, address, path }) => ({
      payload: {
        ...(person.records.read(address) as FavoriteCommand),
        reminder: person.records.read(reminderAddress(path.macAddress, path.favouriteId)) as Reminder | undefined,
      },
    }),
    // Its reminder is another service's, which doesn't hear of it.
    deleteFavoriteCommand: ({ person, address }) => ({ payload: person.records.remove(address) }),

    getApplianceGroup: ({ person, address }) => ({
      payload: { groups: person.records.list(address) as ApplianceGroupRecord[] },
    }),
    // The new group is answered as a list of one, as it is after an edit.
    createNewGroupOfAppliances: ({ person, address, body }) => ({
      payload: { groups: [person.records.add(address, groupRecord(person, body))] },
    }),
    editGroup: ({ person, address, body }) => ({
      payload: { groups: [person.records.replace(address, groupRecord(person, body))] },
    }),
  };
}

export const feature: Feature = (cloud) => ({
  clients: [serve('commands', appliancesEndpoints, handlers(cloud))],
  homeModules: {
    // Uses the stricter filter without a choice, so starts by camera recognition don't appear in
    // this module.
    applianceHistory: ({ person }) =>
      Object.fromEntries(
        cloud.homes
          .of(person)
          .map(({ macAddress, history }) => [macAddress, { history: history.filter(isPlainStart) }]),
      ),
  },
  dashboardModules: {
    favourite: ({ person, body }) => ({ favourites: person.records.list(favouritesAt(body.macAddress)) }),
    // For this module, body.macAddress holds the id of a group. If there is no such group, no
    // appliance matches and `standingOf` gets an empty list.
    lastCommandsGroups({ person, body }) {
      const group = person.records.read(`${GROUPS}/${body.macAddress}`) as ApplianceGroupRecord | undefined;
      // Starts from the person's homes and not from the group's list, so members that they can't
      // access are left out.
      const members = cloud.homes.of(person).filter(({ macAddress }) => group?.appliances.includes(macAddress));
      return standingOf(body.macAddress, members);
    },
  },
  // Homes that aren't lived in start without favourites.
  furnishAppliance(appliance, { person, isLivedIn }) {
    if (isLivedIn) person.records.addAll(favouritesAt(appliance.macAddress), favouritesOf(appliance));
  },
});
