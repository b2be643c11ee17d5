/*
 * Completes a group's name and appliances with an id, keys and times.
 */
import { randomUUID } from 'node:crypto';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import type { Person } from '../accounts/Person';

type Given = Pick<ApplianceGroupRecord, 'name' | 'appliances'> & Partial<ApplianceGroupRecord>;

/** The record of a group in the service's format. */
export function groupRecord({ identityId }: Person, { id = randomUUID(), ...group }: Given): ApplianceGroupRecord {
  const now = new Date().toISOString();
  // A given createdAt replaces the default because the spread follows it, while updatedAt comes
  // later and is renewed each time.
  return { createdAt: now, ...group, updatedAt: now, id, PK: `user#${identityId}`, SK: `app-group#${id}` };
}
