/*
 * Stacks a title row with an optional icon, an optional subtitle and any children. It is memoized,
 * and the props are compared by identity: a render is skipped only if the icon element, styles and
 * children are the same objects as before.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { IconSvgChar, type IconSvgCharProps } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';

/**
 * Either kind of icon will do; with neither, the title stands alone in its row.
 */
interface Props extends Pick<IconSvgCharProps, 'iconName' | 'svgName'> {
  title: string;
  /**
   * An empty string counts as none, so it leaves no gap.
   */
  subtitle?: string;
  style?: StyleProp<ViewStyle>;
  subStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export const IconTitleWithContent = memo(function IconTitleWithContent(props: Props) {
  const { iconName, svgName, title, subtitle, style, subStyle, iconStyle, children } = props;
  return (
    <View style={[styles.block, style]}>
      <View style={styles.row}>
        {!!(iconName || svgName) && <IconSvgChar iconName={iconName} svgName={svgName} style={iconStyle} />}
        <Typography variant="title_xs" headingLevel={2} numberOfLines={2} style={styles.title}>
          {title}
        </Typography>
      </View>
      {!!subtitle && (
        <Typography variant="body_md_regular" style={subStyle}>
          {subtitle}
        </Typography>
      )}
      {children}
    </View>
  );
});

/**
 * The title's flex makes it fill the row beside the icon, so that a long one wraps within its two
 * lines.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
