/*
 * Draws an illustration in a square whose side comes from the size's token. The square is there
 * before the map is loaded, so the layout doesn't move when the drawing appears.
 */
import { View } from 'react-native';
import type { IllustrationName } from '@/media/icons/model/illustrations';
import { useDesignSystem } from '../DesignSystemProvider';
import { useIllustrationMap } from './iconMaps';

export interface IllustrationProps {
  name: IllustrationName;
  size?: 'xs' | 'sm' | 'md' | 'lg' | 'xl';
}

export function Illustration({ name, size = 'md' }: IllustrationProps) {
  const side = useDesignSystem().semanticTkn.illustrations[`kuv_sem_illustration_${size}`];
  const Drawing = useIllustrationMap()?.[name];
  return <View style={{ width: side, height: side }}>{Drawing && <Drawing size={side} />}</View>;
}

Illustration.displayName = 'Illustration';
