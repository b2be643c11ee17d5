import { createHash } from 'node:crypto';
import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import type { Person } from '../accounts/Person';
import { HomeAppliance, type Listener } from '../appliances/HomeAppliance';
import { firstStatus } from '../appliances/kinds';
import type { Furnishing } from './Household';
import { pastStart } from './pastStart';

const NEIGHBOUR = 'eu-west-1:00000000-0000-4000-8000-000000000001';

/** The same address in every run, from the range that belongs to no maker. */
function macAddressOf(email: string, position: number) {
  const digits = createHash('sha256').update(`${email}/${position}`).digest('hex');
  return ['02', ...[0, 2, 4, 6, 8].map((start) => digits.slice(start, start + 2))].join('-');
}

export function createAppliance(person: Person, position: number, furnishing: Furnishing, listener: Listener) {
  const { status, isOffline, isShared, runs: _, lastPrograms = [], ...own } = furnishing;
  const macAddress = own.macAddress ?? macAddressOf(person.email, position);
  const serialNumber = `31019${macAddress.replaceAll('-', '').toUpperCase()}`;
  const record: Appliance = {
    connectivity: 'wifible',
    serialNumber,
    code: serialNumber.slice(0, 8),
    enrollmentDate: '2025-03-14T09:26:53.000Z',
    PK: `user#${isShared ? NEIGHBOUR : person.identityId}`,
    SK: `app#${macAddress}`,
    id: macAddress,
    ...own,
    macAddress,
  };
  const isConnected = !isOffline && !isContentsOnly(record);
  const appliance = new HomeAppliance(record, { ...firstStatus(record), ...status }, listener, isConnected);
  appliance.history.push(...lastPrograms.map((programName, index) => pastStart(record, programName, index + 1)));
  return appliance;
}
