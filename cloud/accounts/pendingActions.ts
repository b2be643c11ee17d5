import { DAY_MS } from '@/app/core/durations';
import { UserAction, type PendingAction } from '@/services/model/utilsRecords';
import type { Homes } from '../homes/Homes';
import type { Person } from './Person';

const COMPLETED = 'completed-actions';
const NEW_DAYS = 30;

/** What a person still has to do: the owner of a new wine cellar is offered its list of bottles, once. */
export function pendingActions(homes: Homes, person: Person): PendingAction[] {
  const action = UserAction.VWC_ENROLLMENT_NOTIFICATION;
  const isNew = ({ enrollmentDate = '' }) => Date.now() - Date.parse(enrollmentDate) < NEW_DAYS * DAY_MS;
  const hasNewCellar = homes.of(person).some(({ record }) => record.applianceTypeName === 'WC' && isNew(record));
  return hasNewCellar && !person.records.read(`${COMPLETED}/${action}`) ? [{ action }] : [];
}

export function completeActions({ records }: Person, actions: readonly unknown[]) {
  for (const action of actions) records.replace(`${COMPLETED}/${String(action)}`, true);
}
