import { defineSlot } from '@/app/core/points';
import type { LaunchLink } from '../model/utilsRecords';

/** Opens what the link that launched the app leads to. The deep links fill this in. */
export const launchLink = defineSlot({ open: async (_link: LaunchLink): Promise<void> => {} });
