import type { Cloud } from '../Cloud';
import type { Clock } from '../appliances/Clock';
import { addAppliance } from '../homes/addAppliance';
import type { Dialect } from '../dialect/Dialect';
import type { Homes } from '../homes/Homes';
import { Nearby } from './Nearby';

/** `cloud` is a function, because the cloud is only complete after this part of it has been created. */
export const createNearby = (clock: Clock, homes: Homes, dialect: Dialect, cloud: () => Cloud) =>
  new Nearby(clock, homes, dialect, ({ model, serialNumber, macAddress }, { person, coords }) => {
    const plate = { model, serialNumber, macAddress, code: serialNumber.slice(0, 8) };
    const enrollmentDate = new Date().toISOString();
    const { record } = addAppliance(cloud(), person, { ...plate, enrollmentDate }, false);
    // It stands where the phone was, if that has told it.
    record.coords = coords;
  });
