import type { Named } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<`temp${'Sel' | ''}${`Z${number}` | 'UZ' | 'LZ'}`> {}
}

const parameters: Readonly<Record<string, string | undefined>> = {
  fridge: 'tempSelZ1',
  upper: 'tempSelUZ',
  freezer: 'tempSelZ2',
  chiller: 'tempSelZ2',
  lower: 'tempSelLZ',
  vtRoom1: 'tempSelZ3',
  vtRoom2: 'tempSelZ4',
};

/** The parameter for a zone's target temperature; empty for a zone without one. */
export const getTempSel = (zone: string) => parameters[zone] ?? '';

export const isTemperature = (parameter: string) => parameter.startsWith('tempSel');

/** The parameter for the measured temperature that belongs to this target temperature. */
export const measuredOf = (parameter: string) => parameter.replace('Sel', '');
