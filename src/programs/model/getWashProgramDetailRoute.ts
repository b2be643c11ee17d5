/*
 * Picks the detail screen for a washing program: `ProgramDetailTresk` needs both the platform
 * `VQP` and the brand `tresk`, so a model that lacks either gets `ProgramCycleDetails`.
 */
import { Screen } from '@/app/core/Screen';
import { Brand } from '@/appliances/model/Brand';
import { PlaftormWashing } from '@/appliances/model/PlaftormWashing';

export const goToProgramDetailTresk = ({ platform, brand }: { platform?: string; brand?: string }) =>
  platform === PlaftormWashing.VQP && brand === Brand.tresk;

/** The screen that shows a washing program of a model. */
export const getWashProgramDetailRoute = (platform: string | undefined, brand: string | undefined) =>
  goToProgramDetailTresk({ platform, brand }) ? Screen.ProgramDetailTresk : Screen.ProgramCycleDetails;
