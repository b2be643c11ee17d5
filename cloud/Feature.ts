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
  /** The home has been in use: it contains favourites, food, notices. Otherwise it only has the defaults. */
  isLivedIn: boolean;
  /** The names of the appliances that are pinned. */
  pinned?: readonly string[];
  energyProviders?: readonly string[];
}

export interface FeatureParts {
  /** Made with `serve`. */
  clients?: Client[];
  /** Return the payloads of modules. If a function returns undefined, the demo's payload is used. */
  homeModules?: { [Name in HomeModule]?: (call: Call) => unknown };
  dashboardModules?: { [Name in DashboardModule]?: (call: DashboardCall) => unknown };
  /** Called once for each predefined account and each copy of one, after its appliances were created. */
  furnishHome?: (home: Home, appliances: readonly HomeAppliance[]) => void;
  /** Called once for each appliance, also for those that are added later. */
  furnishAppliance?: (appliance: HomeAppliance, home: Home) => void;
  /** Handlers for events of appliances, such as `cycleEnded`. */
  listens?: Partial<Listener>;
  /** Actions below /control, by method and path: "POST pets/:id/feed". */
  controls?: Record<string, ControlAction>;
}

/** The type of the export `feature` of each file in `features/`. The files are found automatically. */
export type Feature = (cloud: Cloud) => FeatureParts;
