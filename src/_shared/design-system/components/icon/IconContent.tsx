import { View } from 'react-native';
import { logger } from '@/app/core/logger';
import type { IconMap } from '../../model/IconMap';
import { iconStyle, type IconSize } from '../../model/iconStyles';
import type { SemanticColorKey } from '../../model/tokens/createSemanticTokens';
import { useDesignSystem } from '../DesignSystemProvider';

export interface IconColorProps {
  color?: string;
  colorKey?: SemanticColorKey;
}

interface IconContentProps extends IconColorProps {
  /** The icon's name, or the drawing itself. */
  name?: string | IconMap[string];
  size: IconSize;
  /** Undefined while it's being loaded: the space of the icon then stays empty. */
  iconMapping: IconMap | undefined;
}

/** The mode in which browsers replace the colours of texts and grounds, but not those of drawings. Phones have none. */
const highContrast = globalThis.matchMedia?.('(forced-colors: active)');

/** Renders the icon of a map by its name. An unknown name is a bug of the caller. */
export function IconContent({ name, size, color, colorKey, iconMapping }: IconContentProps) {
  const { semanticTkn } = useDesignSystem();
  const points = iconStyle(semanticTkn).size[size].size;
  const own = color ?? semanticTkn.colors[colorKey ?? 'kuv_sem_color_onSurface_primary'];
  const paint = highContrast?.matches ? 'currentColor' : own;
  if (name && typeof name !== 'string') {
    const Given = name;
    return <Given size={points} color={paint} isPlain />;
  }
  if (!iconMapping) return <View style={{ width: points, height: points }} />;
  const Drawing = name && Object.hasOwn(iconMapping, name) ? iconMapping[name] : undefined;
  if (!Drawing) {
    if (name) throw new Error(`Missing icon ${name} in IconMap`);
    logger.error('Missing icon in IconMap');
    return null;
  }
  return <Drawing size={points} color={paint} fill={paint} />;
}
