/*
 * Draws a row with an icon and a text, and an optional second text below. The icon may come as a
 * name, which is drawn here, or as a finished element, which is inserted as it is. The lower text
 * is a sibling of the row, so `style` doesn't reach it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';
import { TypedText } from '../visuals/TypedText';

interface AlertWithIconProps {
  /** The name of an icon, or a finished drawing. */
  iconName?: IconName | ReactNode;
  /**
   * Like `color`, it has no effect on a finished drawing.
   */
  iconStyle?: StyleProp<TextStyle>;
  color?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Stands under the row. */
  bottomChildren?: ReactNode;
}

/**
 * React Native can't show a bare string outside a Text, so strings are wrapped; other content
 * passes through unchanged and brings its own style.
 */
const inText = (content: ReactNode) =>
  typeof content === 'string' ? <TypedText type="DESCRIPTION">{content}</TypedText> : content;

/** Draws attention to something in the middle of a page. */
export function AlertWithIcon({ iconName, iconStyle, color, style, children, bottomChildren }: AlertWithIconProps) {
  const isDrawing = !!iconName && typeof iconName !== 'string';
  return (
    <>
      <View style={[styles.row, style]}>
        {isDrawing ? (
          iconName
        ) : (
          <IconSvgChar iconName={iconName as IconName} color={color} style={[styles.icon, iconStyle]} />
        )}
        <View style={styles.text}>{inText(children)}</View>
      </View>
      {!!bottomChildren && inText(bottomChildren)}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingEnd: 12,
    borderRadius: 10,
    backgroundColor: colors.solidWhite,
  },
  icon: { fontSize: 44, color: colors.froly },
  text: { flex: 1, justifyContent: 'center' },
});
