/*
 * Describes the content subsystem by slice names and loaders. The logic, home rows and web view
 * are behind dynamic imports, so their modules load when a loader is first called.
 */
import { lastingChoices } from '@/account/session/lastingChoices';
import type { Subsystem } from '@/app/core/Subsystem';
import { homeModules } from '@/appliances/modules/modulePoints';

export const content: Subsystem = {
  name: 'content',
  logic: {
    slices: ['gamification', 'newFeaturesBanners'],
    load: async () => (await import('./logic')).logic,
  },
  brings: [
    homeModules.with({ load: async () => (await import('./homeRows')).homeRows }),
    lastingChoices.with({ newFeaturesBanners: ['done'] }),
  ],
  screens: {
    VIzevaWebview: { load: async () => (await import('./gamification/VIzevaWebviewScreen')).VIzevaWebviewScreen },
  },
};
