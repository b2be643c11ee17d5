import { members } from '@/appliances/model/phases/members';

/** Settings with a value. */
export const MainEditableParameters = members(
  'TEMPERATURE',
  'FAN_SPEED',
  'FAN_DIRECTION',
  'PRECISE_DEHUMIDIFICATION',
  'HUMAN_DETECTION',
);
export type MainEditableParameters = keyof typeof MainEditableParameters;

/** Settings that are only on or off. */
export const AdditionalEditableParameters = members(
  'NIGHT_MODE',
  'SILENT_MODE',
  'RAPID_MODE',
  'ECO_MODE',
  'PREVENT_HEATSTROKE',
  'MANUAL_DEFROST',
  'ANTI_MILDEW',
);
export type AdditionalEditableParameters = keyof typeof AdditionalEditableParameters;

/** The steps of the air direction's picker: first the flap or blade, then its position. */
export const SelectionSteps = members('SWING_TYPE', 'POSITION');
export type SelectionSteps = keyof typeof SelectionSteps;

export const FanDirection = members('VERTICAL', 'HORIZONTAL', 'CAC_DIRECTION');
export type FanDirection = keyof typeof FanDirection;

export const EcoModeReturnType = { VALUE: 'value', OBJECT: 'object' } as const;
export type EcoModeReturnType = (typeof EcoModeReturnType)[keyof typeof EcoModeReturnType];
