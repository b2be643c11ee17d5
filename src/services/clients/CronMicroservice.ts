import { EMPTY } from 'rxjs';
import { defineMicroservice } from '../defineMicroservice';
import { cronEndpoints } from '../model/cronEndpoints';

const client = defineMicroservice({
  service: 'schedule',
  endpoints: cronEndpoints,
  demo: async () => (await import('./CronDemoAnswers')).cronDemoAnswers,
});

type Parameters<Name extends keyof typeof client> = globalThis.Parameters<(typeof client)[Name]>;

export const CronMicroservice = {
  ...client,

  /** A schedule without an id was never saved, so it can't be changed. */
  updateACScheduledProgram: (...[schedule, id]: Parameters<'updateACScheduledProgram'>) =>
    id ? client.updateACScheduledProgram(schedule, id) : EMPTY,

  /** Without an id it refers to the end timer of the running program, for which the service expects "undefined". */
  deleteACScheduledProgram: (...[schedule, id]: Parameters<'deleteACScheduledProgram'>) =>
    id || schedule.scheduleEnd ? client.deleteACScheduledProgram(schedule, String(id)) : EMPTY,
};
