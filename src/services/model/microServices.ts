import { env } from '@/app/core/rootConfig';

/** The services of the maker's cloud, each with its path below the API's URL. */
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

/** Services of third parties. If no URL is configured, the maker's cloud is used. */
const elsewhere: Partial<Record<ServiceKey, string>> = { places: process.env.EXPO_PUBLIC_PLACES_URL };

/** The base address of a service; it ends with "/". */
export const addressOf = ({ service, version, cached }: ServiceAddress) =>
  elsewhere[service] ?? `${cached ? env.API_URL_CACHED : env.API_URL}${paths[service]}/${version ? `${version}/` : ''}`;
