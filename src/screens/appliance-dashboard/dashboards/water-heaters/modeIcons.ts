/*
 * Maps each mode type to its icon. The Record type makes a new mode without an icon a type error.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import {
  AutoMode,
  BPSModeSvg,
  EcoMode,
  ElectricMode,
  MaxModeSvg,
  NormalModeSvg,
  VacMode,
} from '@/generated/icons/waterHeater';
import type { ModeType } from './model/modes';

export const modeIcons: Record<ModeType, AnyIcon> = {
  NORMAL_MODE: NormalModeSvg,
  AUTO_MODE: AutoMode,
  ECO_MODE: EcoMode,
  MAX_MODE: MaxModeSvg,
  ELEC_MODE: ElectricMode,
  BPS_MODE: BPSModeSvg,
  VAC_MODE: VacMode,
};
