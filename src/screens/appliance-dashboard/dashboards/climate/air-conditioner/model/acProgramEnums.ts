import { members } from '@/appliances/model/phases/members';

/** The settings of a program that have a value. */
export const MainEditableParameters = members(
  'TEMPERATURE',
  'FAN_SPEED',
  'FAN_DIRECTION',
  'PRECISE_DEHUMIDIFICATION',
  'HUMAN_DETECTION',
);
export type MainEditableParameters = keyof typeof MainEditableParameters;

/** Those that are on or off. */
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

/** First which flap or blade, then its position. */
export const SelectionSteps = members('SWING_TYPE', 'POSITION');
export type SelectionSteps = keyof typeof SelectionSteps;

export const FanDirection = members('VERTICAL', 'HORIZONTAL', 'CAC_DIRECTION');
export type FanDirection = keyof typeof FanDirection;

export const EcoModeReturnType = { VALUE: 'value', OBJECT: 'object' } as const;
export type EcoModeReturnType = (typeof EcoModeReturnType)[keyof typeof EcoModeReturnType];
