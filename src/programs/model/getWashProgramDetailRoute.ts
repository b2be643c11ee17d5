import { Screen } from '@/app/core/Screen';
import { Brand } from '@/appliances/model/Brand';
import { PlaftormWashing } from '@/appliances/model/PlaftormWashing';

/** The screen that shows a washing program of a model. */
export const getWashProgramDetailRoute = (platform: string | undefined, brand: string | undefined) =>
  platform === PlaftormWashing.VQP && brand === Brand.tresk ? Screen.ProgramDetailTresk : Screen.ProgramCycleDetails;
