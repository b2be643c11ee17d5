/*
 * Derives the ice shapes from a refrigerator's status and provides their titles and badges. A
 * shape is supported if the command that sets parameters has its parameter, and on if the reported
 * value is '1'.
 */
import { translate } from '@/app/core/translate';
import type { Named } from '@/appliances/model/ParameterName';
import type { RefrigeratorStatus } from '../../model/RefrigeratorStatus';

/**
 * Adds these names to the known status parameters. It exists for type checking only.
 */
declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<'iceMakerCubes' | 'iceMakerCrushed' | 'iceMakerSize' | 'quickIceMode'> {}
}

/** Each shape has its own on/off parameter. Only cubes have a size. */
const shapes = [
  { name: 'CUBES', parameter: 'iceMakerCubes', hasSize: true },
  { name: 'CRUSHED', parameter: 'iceMakerCrushed', hasSize: false },
] as const;

export type IceMakerEntry = (typeof shapes)[number] & { isOn: boolean };

/** The shapes that the appliance supports. */
export const iceMakerEntriesOf = ({ setParametersCommand, values }: RefrigeratorStatus): IceMakerEntry[] =>
  shapes
    .filter(({ parameter }) => setParametersCommand?.parameters?.[parameter])
    .map((shape) => ({ ...shape, isOn: values[shape.parameter] === '1' }));

/**
 * The shape's own name is translated first and then inserted into the title's text.
 */
export const iceShapeTitle = ({ name }: Pick<IceMakerEntry, 'name'>) =>
  translate('FRE.ICE_AND_WATER.ICE_SHAPE', { shape: translate(`FRE.ICE_AND_WATER.ICE_TYPE_${name}`) });

/**
 * The variant is the same for both states; isDisabled marks the one that is off.
 */
export const getBadgeData = ({ isOn }: Pick<IceMakerEntry, 'isOn'>) =>
  ({
    label: translate(isOn ? 'ROBOT_CMD&CTRL.GENERAL.ON' : 'ROBOT_CMD&CTRL.GENERAL.OFF'),
    variant: 'enabled',
    isDisabled: !isOn,
  }) as const;
