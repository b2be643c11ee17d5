import type { HomeRows } from '@/appliances/modules/modulePoints';
import { wineCellarSlice, type BottleCounts } from './state/wineCellarSlice';

const { storeBottlesCountAction } = wineCellarSlice.actions;

export const homeRows = {
  wineBottlesCount: {
    module: 'wineBottlesCount',
    // This action loads the slice for wine cellars, so it's only dispatched if there are any.
    store: ({ counts = {} }: { counts?: BottleCounts }) =>
      Object.keys(counts).length > 0 && storeBottlesCountAction(counts),
  },
} satisfies HomeRows;
