import type { StyleProp, TextStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { logger } from '@/app/core/logger';
import type { GlyphName } from '@/media/icons/model/glyphs';
import { Glyph, isGlyph } from './Glyph';

export interface IconCharProps {
  iconName?: GlyphName;
  /** A text style: `fontSize` and `color` apply to the glyph, the rest to its box. */
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
}

/** A glyph of the older screens, by its name. It keeps its size whatever the system's font scale. */
export function IconChar({ iconName, onPress, accessibilityLabel, ...glyph }: IconCharProps) {
  if (iconName && !isGlyph(iconName)) {
    logger.warn(`Icon ${String(iconName)} was not found! Returning empty fragment...`);
    return null;
  }
  if (!onPress) return <Glyph {...glyph} name={iconName} accessibilityLabel={accessibilityLabel} />;
  return (
    <CustomPressable accessibilityLabel={accessibilityLabel} onPress={onPress}>
      <Glyph {...glyph} name={iconName} />
    </CustomPressable>
  );
}
