/*
 * Describes the object through which the parts of a running cloud reach each other; each feature
 * is a function that receives it whole. All imports are types, so nothing is left of them at run
 * time, and Cloud and Features can name each other without a loop between loaded modules.
 */
import type { Assistants } from './accounts/Assistants';
import type { CloudStorage } from './accounts/CloudStorage';
import type { Mailbox } from './accounts/Mailbox';
import type { People } from './accounts/People';
import type { Sessions } from './accounts/Sessions';
import type { Clock } from './appliances/Clock';
import type { Commands } from './appliances/Commands';
import type { Listeners } from './appliances/Listeners';
import type { Simulation } from './appliances/Simulation';
import type { Dialect } from './dialect/Dialect';
import type { Features } from './Features';
import type { Families } from './homes/Families';
import type { Homes } from './homes/Homes';
import type { Trouble } from './http/Trouble';
import type { Broker } from './mqtt/Broker';
import type { Nearby } from './nearby/Nearby';

/** The parts of one running cloud, as its handlers use them. */
export interface Cloud {
  people: People;
  sessions: Sessions;
  mailbox: Mailbox;
  storage: CloudStorage;
  assistants: Assistants;
  families: Families;
  homes: Homes;
  clock: Clock;
  simulation: Simulation;
  commands: Commands;
  listeners: Listeners;
  /**
   * Its startIn takes this object and adds to listeners, so listeners has to be set before that
   * call.
   */
  features: Features;
  broker: Broker;
  nearby: Nearby;
  trouble: Trouble;
  dialect: Dialect;
}
