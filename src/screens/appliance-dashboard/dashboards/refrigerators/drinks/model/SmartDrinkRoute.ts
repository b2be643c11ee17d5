/*
 * Names the assistant's screens; stepsOf takes the order of its questions from here.
 */
import { members } from '@/appliances/model/phases/members';

export const SmartDrinkRoute = members(
  'SmartDrinkType',
  'SmartDrinkContainer',
  'SmartDrinkCapacity',
  'SmartDrinkTemperature',
  'SmartDrinkSuggestedTime',
  'SmartDrinkTimers',
);
