/*
 * Describes the feedback subsystem to the app while its logic, modal and error screen stay behind
 * dynamic imports. The slice's name and the `homeShown` action stand here directly, so that they
 * are known before the logic is loaded.
 */
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import type { Subsystem } from '@/app/core/Subsystem';
import { mainViewSlots } from '@/session/delayed/slots';
import { sessionSlice } from '@/app/frame/state/sessionSlice';

/**
 * `lazyPart` gets the component itself, picked from the module's named exports.
 */
const StoreFeedbackModal = lazyPart(
  'StoreFeedbackModal',
  async () => (await import('../rating/components/StoreFeedbackModal')).StoreFeedbackModal,
);

/** What people think of the app: ratings in the store, and surveys. */
export const feedback: Subsystem = {
  name: 'feedback',
  logic: {
    slices: ['store-feedback'],
    on: [sessionSlice.actions.homeShown],
    load: async () => (await import('./logic')).logic,
  },
  brings: [mainViewSlots.with({ StoreFeedbackModal })],
  screens: {
    FeedbackServiceUnavailable: {
      load: async () => (await import('./FeedbackServiceUnavailableScreen')).FeedbackServiceUnavailable,
    },
  },
};
