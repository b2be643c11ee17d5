/*
 * Builds an appliance from its furnishing in layers: the model's record, then derived fields, then
 * what the furnishing sets itself. The status is layered in the same way, and past programs are
 * added once the appliance exists, because pastStart() reads its commands.
 */
import { createHash } from 'node:crypto';
import { firstStatus } from '@/appliances/catalogue/firstStatus';
import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import type { Person } from '../accounts/Person';
import { HomeAppliance } from '../appliances/HomeAppliance';
import type { Listeners } from '../appliances/Listeners';
import type { Furnishing } from './Household';
import { pastStart } from './pastStart';

const NEIGHBOUR = 'eu-west-1:00000000-0000-4000-8000-000000000001';

/** The same address in every run, from the range of locally administered addresses. */
function macAddressOf(email: string, position: number) {
  // Hashing the email with the position gives each appliance of a person a different address that
  // stays the same between runs. Changing either one changes the address.
  const digits = createHash('sha256').update(`${email}/${position}`).digest('hex');
  return ['02', ...[0, 2, 4, 6, 8].map((start) => digits.slice(start, start + 2))].join('-');
}

export function createAppliance(person: Person, position: number, furnishing: Furnishing, listeners: Listeners) {
  const { model: usual, status, isOffline, isShared, runs: _, lastPrograms = [], ...own } = furnishing;
  const model = own.attributes ? { ...usual, attributes: { ...usual.attributes, ...own.attributes } } : usual;
  const macAddress = own.macAddress ?? macAddressOf(person.email, position);
  // Five digits and the twelve of the MAC address make 17 characters. The code below takes the
  // first eight: 31019 and three digits of the address.
  const serialNumber = `31019${macAddress.replaceAll('-', '').toUpperCase()}`;
  const record: Appliance = {
    ...model.record,
    modelName: model.modelName,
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
  const values = { ...firstStatus(model, macAddress), ...status };
  const appliance = new HomeAppliance(record, model, values, listeners, isConnected);
  // The first program counts as started one day ago, the second two days ago, which keeps the
  // latest first.
  appliance.history.push(...lastPrograms.map((programName, index) => pastStart(appliance, programName, index + 1)));
  return appliance;
}
