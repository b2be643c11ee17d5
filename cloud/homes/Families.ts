import { randomUUID } from 'node:crypto';
import type { SharingRefusal } from '@/account/family/model/sharingRefusals';
import type { InvitationStatus } from '@/account/family/model/sharingStatuses';
import type { Person } from '../accounts/Person';
import { Refusal } from '../http/Refusal';

export interface Invitation {
  code: string;
  from: Person;
  family: Family;
  expiresAt: number;
  status?: InvitationStatus;
  /** Set after the first answer, since an invitation can only be used once. */
  answeredBy?: Person;
}

export interface Family {
  id: string;
  owner: Person;
  members: Set<Person>;
  /** People who have asked to join. They can't see anything of the family yet. */
  waiting: Set<Person>;
}

export const refuse = (status: number, code: SharingRefusal) => new Refusal(status, { error: { code } });

/**
 * Who shares appliances with whom. Whoever invites somebody belongs to a family, if only to one of their own, and every
 * family has an owner. An appliance stays with the person who has added it: it comes and goes with them.
 */
export class Families {
  private readonly families = new Set<Family>();
  /** By their codes. */
  readonly invitations = new Map<string, Invitation>();

  find(person: Person): Family | undefined {
    return [...this.families].find(({ members }) => members.has(person));
  }

  of(person: Person): Family {
    return this.find(person) ?? this.found(person);
  }

  /** The family that the person has asked to join. */
  awaitedBy(person: Person) {
    return [...this.families].find(({ waiting }) => waiting.has(person));
  }

  /** Everybody whose appliances the person sees, and who sees the person's. */
  around(person: Person): ReadonlySet<Person> {
    return this.find(person)?.members ?? new Set([person]);
  }

  /** Asks the owner to let the person in. */
  ask(person: Person, family: Family) {
    if (this.around(person).size > 1) throw refuse(409, 'ALREADY_IN_FAMILY');
    this.awaitedBy(person)?.waiting.delete(person);
    family.waiting.add(person);
  }

  /** Adds the person and deletes their own family. Returns those whose requests to join that one are now void. */
  letIn(person: Person, family: Family): ReadonlySet<Person> {
    const former = this.of(person);
    if (former.members.size > 1 || !family.waiting.delete(person)) throw refuse(409, 'NOT_IN_FAMILY');
    this.families.delete(former);
    family.members.add(person);
    return former.waiting;
  }

  /** Returns the family that the person has left. */
  leave(person: Person, nextOwner?: Person): Family {
    const family = this.of(person);
    const others = family.members.size - 1;
    if (family.owner === person && others > 0) {
      if (!nextOwner || nextOwner === person || !family.members.has(nextOwner)) throw refuse(409, 'OWNER_NEEDED');
      family.owner = nextOwner;
    }
    family.members.delete(person);
    if (others === 0) this.families.delete(family);
    return family;
  }

  private found(owner: Person): Family {
    const family = { id: randomUUID(), owner, members: new Set([owner]), waiting: new Set<Person>() };
    this.families.add(family);
    return family;
  }
}
