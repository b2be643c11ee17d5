import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { IconProps } from '@/media/icons/model/IconData';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';

interface ProgramOptionRowProps {
  title?: string;
  iconName?: IconName;
  /** A drawing before the values. */
  secondSvgComponent?: ComponentType<IconProps>;
  /** What is chosen. */
  options?: readonly { value?: string | number }[];
  showArrow?: boolean;
  onPress?: () => void;
  containerTextStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Content of the caller's own, after the title. */
  children?: ReactNode;
}

/** An option with what is chosen for it. */
export function ProgramOptionRow(props: ProgramOptionRowProps) {
  const { title, iconName, secondSvgComponent, options = [], showArrow = false, onPress, style, children } = props;
  return (
    <ItemFrame onPress={onPress} style={[styles.row, style]}>
      {iconName && <IconSvgChar iconName={iconName} style={styles.icon} />}
      <View style={[styles.texts, props.containerTextStyle]}>
        {!!title && <Typography variant="body_md_bold">{title}</Typography>}
        {children}
      </View>
      {secondSvgComponent && <IconMonochrome name={secondSvgComponent} />}
      {options.length > 0 && (
        <Typography variant="body_md_regular" textAlign="right" color={colors.doveGrey} style={styles.values}>
          {options.map(({ value }) => value).join(', ')}
        </Typography>
      )}
      {showArrow && <IconMonochrome name="icon.common.chevron-right" />}
    </ItemFrame>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48 },
  // Without the air that a glyph brings, it's as large as the icons of the other rows.
  icon: { margin: -6, fontSize: 36 },
  texts: { flex: 1 },
  values: { flexShrink: 1 },
});
