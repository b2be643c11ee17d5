/*
 * Lets people share a family by invitation. Accepting an invitation puts a person among those
 * waiting, and the owner's answer then makes them a member or removes the request. The families
 * and invitations live in the shared `cloud.families`; the handlers check a request, change that
 * state and then send notices. The change comes first because the recipients are often read from
 * the changed member lists.
 */
import { FamilyNotice } from '@/notifications/model/familyNotices';
import type { GroupMember, SharingGroup } from '@/account/model/SharingGroup';
import { DAY_MS } from '@/app/core/durations';
import { sharingEndpoints } from '@/services/model/sharingEndpoints';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Cloud } from '../Cloud';
import type { Feature } from '../Feature';
import { refuse, type Family, type Invitation } from '../homes/Families';
import { familyNews, ownNews } from '../notices/familyNews';
import { tellPerson } from '../notices/sendNotice';
import { randomUUID } from 'node:crypto';

const nameOf = ({ name, surname }: Person) => `${name} ${surname}`;

/**
 * `userGroupId` is the person's identity id, the value that `found` looks for when a later request
 * names a member.
 */
const memberOf = (person: Person, family: Family): GroupMember => ({
  id: person.identityId,
  email: person.email,
  name: nameOf(person),
  status: family.waiting.has(person) ? 'PENDING' : 'MEMBER',
  isOwner: family.owner === person,
  userGroupId: person.identityId,
});

const shown = ({ code, from, expiresAt, status }: Invitation) => ({
  payload: {
    code,
    status,
    from: { name: nameOf(from), email: from.email },
    expiresAt: new Date(expiresAt).toISOString(),
  },
});

/**
 * The set that is passed decides who can be named: those waiting for an answer to a request, the
 * members for a removal or a new owner.
 */
const found = (people: Iterable<Person>, id: unknown) => {
  const person = [...people].find(({ identityId }) => identityId === id);
  if (!person) throw refuse(409, 'NOT_IN_FAMILY');
  return person;
};

/** Invitations and family members. Everybody affected by a change is notified at once. */
function handlers({ families, broker }: Cloud): Handlers<typeof sharingEndpoints> {
  /** The person who made the change gets no notice, only a message that makes their phones refresh. */
  const tell = (people: Iterable<Person>, type: FamilyNotice, by: Person, about = by) => {
    // `about` is the person the news names, who may differ from the one who acted. When an owner
    // confirms a request, the members read about the newcomer, and the newcomer's own notice takes
    // its text from `ownNews` where that has an entry for the type.
    const notice = { type, cluster: 'multi-account', userInfo: { personName: nameOf(about) }, ...familyNews[type] };
    for (const person of people) {
      if (person === by) broker.notify(person, { title: type, eventType: type, data: {} });
      else tellPerson({ broker }, person, { ...notice, ...(person === about && ownNews[type]) });
    }
  };

  /** An invitation that this person can still answer, or has accepted. */
  const find = (code: unknown, person: Person): Invitation => {
    const invitation = families.invitations.get(String(code));
    if (!invitation) throw refuse(404, 'INVITATION_NOT_FOUND');
    if (invitation.family.members.has(person)) throw refuse(409, 'INVITATION_NOT_FOR_YOU');
    // Whoever accepted may open the invitation again while the owner hasn't answered, and can so
    // still decline it. After a decline the person is no longer waiting, and the code counts as
    // used.
    const isOwnRequest = invitation.answeredBy === person && invitation.family.waiting.has(person);
    if (invitation.answeredBy && !isOwnRequest) throw refuse(409, 'INVITATION_USED');
    // Checked last, so a used invitation is reported as used even when it has also expired. A
    // person's own pending request expires with it too.
    if (invitation.expiresAt < Date.now()) throw refuse(410, 'INVITATION_EXPIRED');
    return invitation;
  };

  const ownFamily = (person: Person) => {
    const family = families.of(person);
    if (family.owner !== person) throw refuse(409, 'ONLY_OWNER');
    return family;
  };

  return {
    retrieveMultiAccountMyGroupInfo({ person }) {
      const awaited = families.awaitedBy(person);
      const family = awaited ?? families.find(person);
      if (!family) return {} as { payload: SharingGroup };
      // Somebody who still waits sees the owner and themselves, but none of the other members.
      const people = awaited ? [awaited.owner, person] : [...family.members, ...family.waiting];
      return { payload: { id: family.id, users: people.map((user) => memberOf(user, family)) } };
    },

    createInvitation({ person }) {
      const invitation = {
        code: randomUUID(),
        from: person,
        family: families.of(person),
        expiresAt: Date.now() + DAY_MS,
      };
      families.invitations.set(invitation.code, invitation);
      return shown(invitation);
    },

    retrieveInvitation: ({ person, path }) => shown(find(path.code, person)),

    updateInvitation({ person, path, body: { status } }) {
      const invitation = find(path.code, person);
      const { family } = invitation;
      if (status === 'ACCEPTED') {
        // Accepting doesn't make anyone a member yet: it asks the owner, who has to confirm
        // through `answerRequest`.
        families.ask(person, family);
        tell([family.owner], FamilyNotice.NEW_ACCESS_REQUEST, person);
      } else if (status === 'DECLINED') family.waiting.delete(person);
      else return shown(invitation);
      // Reached after an acceptance or a decline. Any other status has returned above, which
      // leaves the invitation open for an answer.
      Object.assign(invitation, { status, answeredBy: person });
      return shown(invitation);
    },

    answerRequest({ person, path, body: { status } }) {
      const family = ownFamily(person);
      const asking = found(family.waiting, path.userGroupId);
      if (status === 'CONFIRMED') {
        // `letIn` returns the people whose own requests end with this change; they are told that
        // they were declined.
        const disappointed = families.letIn(asking, family);
        tell(family.members, FamilyNotice.NEW_USER_JOINED, person, asking);
        tell(disappointed, FamilyNotice.ACCESS_REQUEST_DECLINED, person);
      } else {
        family.waiting.delete(asking);
        tell([asking], FamilyNotice.ACCESS_REQUEST_DECLINED, person);
      }
      return { payload: {} };
    },

    removeUserFromGroup({ person, path }) {
      const family = families.of(person);
      const member = found(family.members, path.userGroupId);
      // An owner can only leave by the request that names the next owner.
      if (member === family.owner) throw refuse(409, 'OWNER_NEEDED');
      families.leave(member);
      // The removed member is added to the list because they have already left the family and
      // would otherwise hear nothing.
      tell([...family.members, member], FamilyNotice.GROUP_CHANGE, person);
      return { payload: {} };
    },

    leaveTheGroup({ person, body }) {
      if (body.userGroupId !== person.identityId) throw refuse(409, 'NOT_IN_FAMILY');
      const awaited = families.awaitedBy(person);
      // A waiting person just withdraws the request. Returning here keeps them in the family they
      // may already have.
      if (awaited) {
        awaited.waiting.delete(person);
        tell([awaited.owner], FamilyNotice.GROUP_CHANGE, person);
        return { payload: {} };
      }
      // Looked up before anybody leaves, so an unknown successor is refused while the family is
      // still unchanged.
      const next = body.newOwnerId ? found(families.of(person).members, body.newOwnerId) : undefined;
      const { members, waiting } = families.leave(person, next);
      // Without a successor `next` is undefined, so the default of `about` applies and the notice
      // names the person who left.
      tell(members, next ? FamilyNotice.NEW_OWNER : FamilyNotice.GROUP_CHANGE, person, next);
      // With no members left, nobody can answer the open requests, so those who wait are told that
      // they were declined.
      if (members.size === 0) tell(waiting, FamilyNotice.ACCESS_REQUEST_DECLINED, person);
      return { payload: {} };
    },
  };
}

export const feature: Feature = (cloud) => ({ clients: [serve('sharing', sharingEndpoints, handlers(cloud))] });
