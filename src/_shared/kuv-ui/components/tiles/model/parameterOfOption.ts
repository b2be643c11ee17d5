import type { ApplianceType } from '@/appliances/model/ApplianceType';

const parameters = new Map([
  ['Temperature', 'temp'],
  ['Spin', 'spinSpeed'],
  ['Dirt level', 'dirtyLevel'],
  ['Drying', 'dryLevel'],
  ['Fan Speed', 'windSpeedLevel'],
]);

/** The command parameter that an option of a program sets. Dryers know levels of heat only. */
export const parameterOfOption = (option: string, type?: ApplianceType) =>
  option === 'Temperature' && type === 'TD' ? 'tempLevel' : parameters.get(option);
