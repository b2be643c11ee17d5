import { isWashing } from '@/appliances/model/ApplianceType';
import type { CommandName } from '@/appliances/model/CommandPayload';

const kitchen = ['OV', 'MW', 'TO', 'AF', 'KT', 'BL'];

/** Whether a type supports this command. Appliances that run continuously can't be paused or stopped. */
export const takes = (type: string, command: CommandName) =>
  isWashing(type) || kitchen.includes(type) || (type === 'RVC' && command === 'stopProgram');
