import type { HomeRows } from '@/appliances/modules/modulePoints';
import { wineCellarSlice, type BottleCounts } from './state/wineCellarSlice';

const { storeBottlesCountAction } = wineCellarSlice.actions;

export const homeRows = {
  wineBottlesCount: {
    module: 'wineBottlesCount',
    // The logic of wine cellars comes with its first action: who has none does without.
    store: ({ counts = {} }: { counts?: BottleCounts }) =>
      Object.keys(counts).length > 0 && storeBottlesCountAction(counts),
  },
} satisfies HomeRows;
