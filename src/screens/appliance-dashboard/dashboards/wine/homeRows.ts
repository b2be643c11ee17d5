import type { HomeRows } from '@/appliances/modules/modulePoints';
import { wineCellarSlice, type BottleCounts } from './state/wineCellarSlice';

const { storeBottlesCountAction } = wineCellarSlice.actions;

export const homeRows = {
  wineBottlesCount: {
    module: 'wineBottlesCount',
    store: ({ counts = {} }: { counts?: BottleCounts }) => storeBottlesCountAction(counts),
  },
} satisfies HomeRows;
