import { isWashing } from '@/appliances/model/ApplianceType';
import type { CommandName } from '@/appliances/model/CommandPayload';

const kitchen = ['OV', 'MW', 'TO', 'AF', 'KT', 'BL'];

/** Whether a type knows this command. What runs until it's told otherwise can be neither paused nor stopped. */
export const takes = (type: string, command: CommandName) =>
  isWashing(type) || kitchen.includes(type) || (type === 'RVC' && command === 'stopProgram');
