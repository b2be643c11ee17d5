/*
 * Describes the hints' state and screens to the app. Logic and screens are imported only when
 * their loaders run, so registering them stays cheap.
 */
import type { Subsystem } from '@/app/core/Subsystem';

/**
 * Shared by four routes, which differ in their parameters.
 */
const discover = {
  load: async () => (await import('./DiscoverScreen')).DiscoverScreen,
} as const;

export const hints: Subsystem = {
  name: 'hints',
  subject: { activeAppliance: true },
  logic: { slices: ['hints&tips'], load: async () => (await import('./logic')).logic },
  screens: {
    Discover: discover,
    Help: discover,
    TipsHints: discover,
    HintTipsShared: discover,
    HintsList: {
      load: async () => (await import('./HintsListScreen')).HintsListScreen,
      subject: { params: { hintId: 'string' } },
    },
  },
};
