import { env } from '@/app/core/rootConfig';

/**
 * The addresses of the services as JSON: `{"blog": "https://cms.example/", "pet/v3": "pets/3/"}`, each by its name, also
 * with a version or with "Cached" for the cached API. A path lies below the API's URL.
 */
const configured = JSON.parse(process.env.EXPO_PUBLIC_SERVICES || '{}') as Record<string, string | undefined>;

/** The configured addresses of the maker's own services. The search for places is somebody else's. */
export const ownServices = Object.entries(configured)
  .filter(([name]) => !name.startsWith('places'))
  .map(([, address]) => address ?? '');

/** The services of the maker's cloud, each with its path below the API's URL if nothing else is configured. */
const paths = {
  commands: 'commands',
  commandsV2: 'commands/v2',
  starCycle: 'star-cycle',
  endpoint: 'configuration',
  config: 'config',
  blog: 'blog',
  utils: 'utils',
  pet: 'pet',
  notifications: 'notifications',
  statistics: 'statistics',
  schedule: 'schedule',
  gamification: 'gamification',
  ota: 'ota',
  snap: 'snap',
  widget: 'widget',
  enrollment: 'enrollment',
  labelInventory: 'label-inventory',
  winecellar: 'winecellar',
  recipes: 'recipes',
  dosivant: 'dosivant',
  auth: 'auth',
  ciam: 'ciam',
  user: 'user',
  sharing: 'sharing',
  unifiedApi: 'unified',
  dishwasher: 'dishwasher',
  smartgrid: 'smartgrid',
  airPurifier: 'air-purifier',
  refrigerator: 'refrigerator',
  places: 'places',
} as const;

export type ServiceKey = keyof typeof paths;

export interface ServiceAddress {
  service: ServiceKey;
  /** Such as "v2". */
  version?: string;
  /** Tries the cached API URL first. */
  cached?: boolean;
}

const withSlash = (address: string) => address.replace(/\/*$/, '/');

/** The base address of a service; it ends with "/". */
export function addressOf({ service, version, cached }: ServiceAddress) {
  const suffix = version ? `/${version}` : '';
  const exact = (cached && configured[`${service}Cached${suffix}`]) || configured[`${service}${suffix}`];
  const place = withSlash(exact ?? `${withSlash(configured[service] ?? paths[service])}${version ?? ''}`);
  return /^https?:/.test(place) ? place : `${cached ? env.API_URL_CACHED : env.API_URL}${place}`;
}
