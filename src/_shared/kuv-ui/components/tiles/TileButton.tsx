import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { sizes, spacing } from '@/_shared/design-system/model/legacyTheme';
import { TypedText } from '../visuals/TypedText';

interface TileButtonProps {
  title?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
}

/** A tile that adds something, such as an appliance. */
export function TileButton({
  title,
  onPress,
  style,
  backgroundColor = colors.jaggedIce,
  children,
  ...touchable
}: TileButtonProps) {
  const hasContent = Children.toArray(children).length > 0;
  return (
    <CustomPressable
      {...touchable}
      isDisabled={typeof onPress !== 'function'}
      onPress={onPress!}
      style={[styles.touchable, style]}
      pressableStyle={styles.pressed}
    >
      <View style={[styles.tile, { backgroundColor }]}>
        {children}
        {!!title && (
          <View style={[styles.titleBox, hasContent && styles.belowContent]}>
            <TypedText type="UPPERCASE_DESCRIPTION_BOLD" color={colors.veniceBlu} customStyle={styles.title}>
              {title}
            </TypedText>
          </View>
        )}
      </View>
    </CustomPressable>
  );
}

const styles = StyleSheet.create({
  touchable: { alignItems: 'center', borderRadius: 10 },
  pressed: { borderRadius: 10, backgroundColor: colors.lightGrayAlpha2 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    flexGrow: 1,
    width: '100%',
    padding: spacing.s,
    borderWidth: 2,
    borderColor: colors.easternBlu,
    borderRadius: 10,
  },
  titleBox: { maxWidth: '100%' },
  belowContent: { marginTop: spacing.m },
  title: { textAlign: 'center', fontSize: sizes.small, lineHeight: sizes.littleMedium },
});
