import type { Subsystem } from '@/app/core/Subsystem';

export const food: Subsystem = {
  name: 'food',
  logic: {
    slices: ['foodCount', 'foodLists', 'shoppingLists', 'smartInventory'],
    load: async () => (await import('./logic')).logic,
  },
};
