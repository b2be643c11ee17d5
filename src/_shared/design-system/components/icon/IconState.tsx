/*
 * Looks up the tile's style for a state in the variants built from the semantic and component
 * tokens, and spreads it into an `IconTile`. Without props it shows a diamond in the default
 * state.
 */
import type { AnyIcon } from '../../model/AnyIcon';
import { iconStateVariants, type IconStateVariant } from '../../model/iconStyles';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconTile } from './IconTile';

export interface IconStateProps {
  name?: AnyIcon;
  variant?: IconStateVariant;
}

/** An icon on a square tile, whose colour shows a state. */
export function IconState({ name = 'icon.cross.diamond', variant = 'default' }: IconStateProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  return <IconTile name={name} iconSize="md" {...iconStateVariants(semanticTkn, componentTkn)[variant]} />;
}

IconState.displayName = 'Icon.State';
IconState.isIconStateComponent = true;
