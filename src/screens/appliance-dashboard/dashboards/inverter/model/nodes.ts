import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconBatteryInverter, IconGridInverter, IconHomeInverter, IconInverter } from '@/generated/icons/kit';
import type { InverterTypeIcon } from './InverterTypeIcon';

export type OuterNode = Exclude<InverterTypeIcon, 'INVERTER_INFO'>;

interface NodeLook {
  icon: AnyIcon;
  /** Of its ring and its flow. */
  color: string;
  ground: string;
}

/** How each node is drawn, and told apart on all pages of the inverter. */
export const nodeLooks: Readonly<Record<InverterTypeIcon, NodeLook>> = {
  SOLAR_ENERGY: { icon: 'icon.cross.sun', color: colors.yellowSea, ground: colors.lightOrangeYellow },
  GRID: { icon: IconGridInverter, color: colors.azure, ground: colors.lightCustomAzure },
  HOME: { icon: IconHomeInverter, color: colors.darkReddishPurple, ground: colors.lightReddishPurple },
  BATTERY: { icon: IconBatteryInverter, color: colors.green3, ground: colors.lightGreen3 },
  INVERTER_INFO: { icon: IconInverter, color: colors.mineShaft, ground: colors.mercury2 },
};
