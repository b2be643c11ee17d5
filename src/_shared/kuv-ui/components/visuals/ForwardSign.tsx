import type { StyleProp, TextStyle } from 'react-native';
import { useIsRightToLeft } from '@/_shared/design-system/components/useIsRightToLeft';
import { IconChar } from './IconChar';

interface ForwardSignProps {
  shape?: 'chevron' | 'arrow';
  style?: StyleProp<TextStyle>;
}

/** Stands at the end of what leads somewhere, and points where reading goes. */
export function ForwardSign({ shape = 'chevron', style }: ForwardSignProps) {
  const side = useIsRightToLeft() ? 'left' : 'right';
  return <IconChar iconName={`${shape}-${side}`} style={style} />;
}
