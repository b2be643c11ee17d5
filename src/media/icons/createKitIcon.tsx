import { memo } from 'react';
import { SVGBaseView } from './SVGBaseView';
import { createIcon } from './createIcon';
import { getIconColor } from './model/getIconColor';
import type { IconData, IconProps, KitColorRule } from './model/IconData';

export interface KitIconProps extends IconProps {
  /** A colour name of the kit. */
  color?: string | null;
  disabled?: boolean;
}

const nameOf = ({ always, or, orAbsent }: KitColorRule, color: string | null | undefined) =>
  always ?? (orAbsent ? (color ?? orAbsent) : color || or);

/** An icon whose colour is a name of the kit, which its rule may replace. @public */
export function createKitIcon(icon: IconData, rule: KitColorRule = {}) {
  const Icon = createIcon(icon, SVGBaseView);
  return memo(function KitIcon({ disabled, color, ...props }: KitIconProps) {
    return <Icon {...props} color={props.isPlain ? color : getIconColor({ disabled, color: nameOf(rule, color) })} />;
  });
}
