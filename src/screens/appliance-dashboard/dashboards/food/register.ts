import type { Subsystem } from '@/app/core/Subsystem';

export const food: Subsystem = {
  name: 'food',
  logic: {
    slices: ['foodLists', 'shoppingLists', 'smartInventory'],
    load: async () => (await import('./logic')).logic,
  },
};
