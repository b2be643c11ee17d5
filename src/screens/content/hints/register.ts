import type { Subsystem } from '@/app/core/Subsystem';

const discover = {
  load: async () => (await import('./DiscoverScreen')).DiscoverScreen,
  subject: { activeAppliance: true },
} as const;

export const hints: Subsystem = {
  name: 'hints',
  logic: { slices: ['hints&tips'], load: async () => (await import('./logic')).logic },
  screens: {
    Discover: discover,
    Help: discover,
    TipsHints: discover,
    HintTipsShared: discover,
    HintsList: {
      load: async () => (await import('./HintsListScreen')).HintsListScreen,
      subject: { activeAppliance: true, params: { hintId: 'string' } },
    },
  },
};
