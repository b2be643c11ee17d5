import type { DashboardModule, HomeModule } from '@/services/model/modules';
import type { unifiedApiEndpoints } from '@/services/model/unifiedApiEndpoints';
import type { Person } from './accounts/Person';
import type { Client } from './api/Client';
import type { Call, Handlers } from './api/Handlers';
import type { HomeAppliance } from './appliances/HomeAppliance';
import type { Listener } from './appliances/Listeners';
import type { Cloud } from './Cloud';
import type { Request } from './http/Request';

type DashboardCall = Parameters<Required<Handlers<typeof unifiedApiEndpoints>>['retrieveDashboard']>[0];

/** `path` holds the values of the ":names" in the action's name. */
export type ControlAction = (request: Request, path: Record<string, string>) => unknown;

export interface Home {
  person: Person;
  /** Things have gathered in it: favourites, food, notices. Otherwise it has only what everybody starts with. */
  isLivedIn: boolean;
  /** The names of the appliances that are pinned. */
  pinned?: readonly string[];
  energyProviders?: readonly string[];
}

export interface FeatureParts {
  /** Made with `serve`. */
  clients?: Client[];
  /** The payloads of modules. One that gives nothing is answered as in the demo. */
  homeModules?: { [Name in HomeModule]?: (call: Call) => unknown };
  dashboardModules?: { [Name in DashboardModule]?: (call: DashboardCall) => unknown };
  /** Once for each ready account and each copy of one, when its appliances stand. */
  furnishHome?: (home: Home, appliances: readonly HomeAppliance[]) => void;
  /** Once for each appliance, also for one that is added later. */
  furnishAppliance?: (appliance: HomeAppliance, home: Home) => void;
  /** What appliances do, such as `cycleEnded`. */
  listens?: Partial<Listener>;
  /** Actions below /control, by method and path: "POST pets/:id/feed". */
  controls?: Record<string, ControlAction>;
}

/** What a file in `features/` exports as `feature`. The cloud finds it there: no list names it. */
export type Feature = (cloud: Cloud) => FeatureParts;
