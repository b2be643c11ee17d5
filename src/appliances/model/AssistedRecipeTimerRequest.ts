import type { StepTimer } from '@/services/model/records/recipeTimer';
import type { CommandPayload } from './CommandPayload';

/** A refrigerator's command, and the timer that the service starts with it. */
export interface AssistedRecipeTimerRequest extends CommandPayload, Pick<StepTimer, 'recipeStepId' | 'recipeStep'> {
  recipeId: string;
  timer: StepTimer;
  sendCommand: boolean;
}
