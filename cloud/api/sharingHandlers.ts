/*
 * Keeps families and their invitations in memory, for as long as these handlers live. An
 * invitation points to its group: accepting it moves a person there as pending, and the owner's
 * confirmation makes them a member. Nearly every operation starts from groupOf, which creates a
 * missing group, so even a read can add one.
 */
import type { SharingGroup, SharingInvitation } from '@/account/model/SharingGroup';
import type { sharingEndpoints } from '@/services/model/sharingEndpoints';
import type { Person } from '../accounts/Person';
import { Refusal } from '../http/Refusal';
import type { Handlers } from './Handlers';

interface Group {
  id: string;
  owner: Person;
  members: Map<Person, SharingGroup['users'][number]['status']>;
}

const DAY_MS = 24 * 60 * 60_000;

/** Families: a person belongs to one group at most, and to one of their own when nobody else's. */
export function sharingHandlers(): Handlers<typeof sharingEndpoints> {
  const groups = new Set<Group>();
  const invitations = new Map<string, SharingInvitation & { group: Group }>();

  // Pending people are found too, since they are already in the map. Handlers can therefore rely
  // on getting a group that contains the person.
  const groupOf = (person: Person): Group => {
    const known = [...groups].find(({ members }) => members.has(person));
    if (known) return known;
    const group: Group = { id: crypto.randomUUID(), owner: person, members: new Map([[person, 'MEMBER']]) };
    groups.add(group);
    return group;
  };
  // A Map keeps its order of insertion, so ownership passes to whoever has been in it longest: if
  // A leaves A, B and C, B becomes the owner. A group without people is deleted.
  const leave = (person: Person) => {
    const group = groupOf(person);
    group.members.delete(person);
    const [next] = group.members.keys();
    if (!next) groups.delete(group);
    else if (group.owner === person) group.owner = next;
  };
  const find = (code: unknown) => {
    const invitation = invitations.get(String(code));
    if (!invitation) throw new Refusal(404, { error: { code: 'INVITATION_NOT_FOUND' } });
    return invitation;
  };
  // The group is taken out of the answer, because it holds whole Person objects and is for
  // internal use only.
  const shown = ({ group: _, ...invitation }: SharingInvitation & { group: Group }) => ({ payload: invitation });

  return {
    retrieveMultiAccountMyGroupInfo({ person }) {
      const { id, owner, members } = groupOf(person);
      const users = [...members].map(([{ identityId, email }, status]) => ({
        id: identityId,
        email,
        status,
        isOwner: identityId === owner.identityId,
        userGroupId: identityId,
      }));
      return { payload: { id, users } };
    },
    createInvitation({ person }) {
      const code = crypto.randomUUID();
      const expiresAt = new Date(Date.now() + DAY_MS).toISOString();
      const invitation = { code, link: `https://kuv.example/family/${code}`, expiresAt, group: groupOf(person) };
      invitations.set(code, invitation);
      return shown(invitation);
    },
    retrieveInvitation: ({ path }) => shown(find(path.code)),
    /** Who accepts waits until the owner confirms. */
    updateInvitation({ person, path, body: { status } }) {
      const invitation = find(path.code);
      const { group } = invitation;
      // Leaving comes before joining. In two groups at once, a person would be found by groupOf in
      // whichever was created first. Somebody who is already in the group keeps their status.
      if (status === 'ACCEPTED' && !group.members.has(person)) {
        leave(person);
        group.members.set(person, 'PENDING');
      }
      // Confirms everybody who is waiting in the group, not just the one who accepted this code.
      // Setting existing keys adds no entries, so the loop ends.
      if (status === 'CONFIRMED' && group.owner === person)
        for (const member of group.members.keys()) group.members.set(member, 'MEMBER');
      invitation.status = status;
      return shown(invitation);
    },
    removeUserFromGroup({ person, path }) {
      const group = groupOf(person);
      const member = [...group.members.keys()].find(({ identityId }) => identityId === path.userGroupId);
      // Only the owner can remove people. An unknown id gets the same refusal.
      if (!member || group.owner !== person) throw new Refusal(409, { error: { code: 'NOT_ALLOWED' } });
      leave(member);
      return { payload: {} };
    },
    leaveTheGroup({ person, body }) {
      const group = groupOf(person);
      // The chosen owner is set before leaving, so that leave finds the ownership already settled.
      // If no member has that id, leave picks the successor.
      const next = [...group.members.keys()].find(({ identityId }) => identityId === body.newOwnerId);
      if (next && group.owner === person) group.owner = next;
      leave(person);
      return { payload: {} };
    },
  };
}
