import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconBatteryInverter, IconGridInverter, IconHomeInverter, IconInverter } from '@/generated/icons/kit';
import type { InverterTypeIcon } from './InverterTypeIcon';

export type OuterNode = Exclude<InverterTypeIcon, 'INVERTER_INFO'>;

interface NodeLook {
  icon: AnyIcon;
  /** The colour of its ring and its line. */
  color: string;
  ground: string;
}

/** The icon and colours of each node, used on all of the inverter's pages. */
export const nodeLooks: Readonly<Record<InverterTypeIcon, NodeLook>> = {
  SOLAR_ENERGY: { icon: 'icon.cross.sun', color: colors.yellowSea, ground: colors.lightOrangeYellow },
  GRID: { icon: IconGridInverter, color: colors.azure, ground: colors.lightCustomAzure },
  HOME: { icon: IconHomeInverter, color: colors.darkReddishPurple, ground: colors.lightReddishPurple },
  BATTERY: { icon: IconBatteryInverter, color: colors.green3, ground: colors.lightGreen3 },
  INVERTER_INFO: { icon: IconInverter, color: colors.mineShaft, ground: colors.mercury2 },
};
