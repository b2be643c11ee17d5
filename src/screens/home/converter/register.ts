/*
 * Registers the converter's screen; the dynamic imports put off loading screen and header until
 * they're asked for.
 */
import type { Subsystem } from '@/app/core/Subsystem';

export const kitchenConverter: Subsystem = {
  name: 'kitchenConverter',
  screens: {
    HubVirtualLibra: {
      load: async () => (await import('./HubVirtualLibraScreen')).HubVirtualLibraScreen,
      header: async () => (await import('../widgetHeaders')).virtualLibra,
    },
  },
};
