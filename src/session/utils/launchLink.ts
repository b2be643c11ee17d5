import { defineSlot } from '@/app/core/points';
import type { LaunchLink } from '@/services/model/utilsRecords';

/** Opens the link that has launched the app. Implemented by the deep links. */
export const launchLink = defineSlot({ open: async (_link: LaunchLink): Promise<void> => {} });
