/*
 * Finds the icon for a value of `machMode`.
 */
import {
  ModeAuto,
  ModeAutoDhw,
  ModeCool,
  ModeCoolDhw,
  ModeDhw,
  ModeHeat,
  ModeHeatDhw,
  ModeHeatPool,
  ModePool,
} from '@/generated/icons/heatPump';
import { AtwMachMode } from '@/appliances/model/machineModes';

const icons = {
  [AtwMachMode.AUTO]: ModeAuto,
  [AtwMachMode.COOL]: ModeCool,
  [AtwMachMode.HEAT]: ModeHeat,
  [AtwMachMode.DHW]: ModeDhw,
  [AtwMachMode.POOL]: ModePool,
  [AtwMachMode.HEAT_POOL]: ModeHeatPool,
  [AtwMachMode.AUTO_DHW]: ModeAutoDhw,
  [AtwMachMode.COOL_DHW]: ModeCoolDhw,
  [AtwMachMode.HEAT_DHW]: ModeHeatDhw,
};

/**
 * The cast only quiets the type checker. An unknown or missing mode still yields undefined at run
 * time, and gets the icon of the automatic mode.
 */
export const modeIcon = (machMode: string | undefined) => icons[machMode as keyof typeof icons] ?? ModeAuto;
