import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyTheme';
import type { IconProps } from '@/media/icons/model/IconData';
import { Btn } from '../text-buttons/Btn';
import { ForwardSign } from '../visuals/ForwardSign';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';
import { TypedText } from '../visuals/TypedText';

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
  const content = (
    <View style={styles.row}>
      {iconName && <IconSvgChar iconName={iconName} style={styles.icon} />}
      <View style={[styles.texts, props.containerTextStyle]}>
        {!!title && <TypedText type="DESCRIPTION_BOLD">{title}</TypedText>}
        {children}
      </View>
      {secondSvgComponent && <IconSvgChar SvgElement={secondSvgComponent} />}
      {options.length > 0 && (
        <TypedText type="DESCRIPTION" color={colors.veniceBlu} style={styles.values}>
          {options.map(({ value }) => value).join(', ')}
        </TypedText>
      )}
      {showArrow && <ForwardSign style={styles.arrow} />}
    </View>
  );
  if (!onPress) return <View style={[styles.frame, style]}>{content}</View>;
  return (
    <Btn onPress={onPress} style={[styles.frame, style]}>
      {content}
    </Btn>
  );
}

const styles = StyleSheet.create({
  frame: { justifyContent: 'center', minHeight: 56, marginVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '100%', paddingVertical: 8 },
  icon: { fontSize: 40 },
  texts: { flex: 1 },
  values: { flexShrink: 1, textAlign: 'right' },
  arrow: { fontSize: 32 },
});
