/*
 * Sets a title and an optional subtitle between two slots, below the status bar. The inset is on
 * an outer view, so the caller's style and the ground colour apply only to the row beneath it. In
 * each part the caller's styles come after the defaults and override them, such as a smaller
 * horizontal padding.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { TypedText } from '../visuals/TypedText';

interface ViewHeaderProps {
  /** Such as a button that leads back. */
  LeftSlot?: ReactNode;
  /**
   * When empty, a spacer of 44 by 44 takes its place, and neither withFlexViews nor
   * rightComponentStyle has an effect on it.
   */
  RightSlot?: ReactNode;
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  /**
   * An empty subtitle renders no element, so the title is centred alone.
   */
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  isBackgroundWhite?: boolean;
  /**
   * Wins over isBackgroundWhite when both are set.
   */
  backgroundTransparent?: boolean;
  /** Gives the slots as much room as the title. */
  withFlexViews?: boolean;
  style?: StyleProp<ViewStyle>;
  leftComponentStyle?: StyleProp<ViewStyle>;
  rightComponentStyle?: StyleProp<ViewStyle>;
}

/** The header of the older pages: a title between two slots. */
export function ViewHeader(props: ViewHeaderProps) {
  const { LeftSlot, RightSlot, title, subtitle, isBackgroundWhite, backgroundTransparent, withFlexViews } = props;
  const { top } = useSafeAreaInsets();
  // The grounds differ in more than colour: only pampas centres the row's children and adds a
  // vertical margin of 5. With a top inset of 24, a row of 60 takes 24 + 5 + 60 + 5 = 94 there,
  // but 84 on white.
  const ground = isBackgroundWhite ? styles.white : styles.pampas;
  // React Native flattens nested style arrays and ignores false, so this can be combined with a
  // caller's style as it is.
  const slot = [styles.slot, withFlexViews && styles.flexible];
  return (
    <View style={{ paddingTop: top }}>
      <View style={[styles.header, backgroundTransparent ? styles.transparent : ground, props.style]}>
        <View style={[slot, props.leftComponentStyle]}>{LeftSlot}</View>
        <View style={[styles.slot, styles.flexible]}>
          <TypedText accessibilityRole="header" numberOfLines={1} style={[styles.title, props.textStyle]}>
            {title}
          </TypedText>
          {!!subtitle && (
            <TypedText numberOfLines={1} style={[styles.subtitle, props.subtitleStyle]}>
              {subtitle}
            </TypedText>
          )}
        </View>
        {RightSlot ? (
          <View style={[slot, props.rightComponentStyle]}>{RightSlot}</View>
        ) : (
          <View style={styles.noSlot} />
        )}
      </View>
    </View>
  );
}

/**
 * The slots' minHeight of 60 sets the height of the row. The title's flex of 1 gives it the width
 * that the slots leave over, or a third of the row's inner width if both slots are flexible too.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingHorizontal: 16 },
  pampas: { alignItems: 'center', marginVertical: 5, backgroundColor: colors.pampas },
  white: { backgroundColor: colors.solidWhite },
  transparent: { backgroundColor: colors.transparent },
  slot: { alignItems: 'center', justifyContent: 'center', minHeight: 60 },
  flexible: { flex: 1 },
  title: { marginBottom: 3, paddingHorizontal: 4, fontFamily: 'Lato-Bold', fontSize: 16, color: colors.mineShaft },
  subtitle: { fontFamily: families.regular, fontSize: 13, color: colors.veniceBlu },
  noSlot: { alignItems: 'flex-end', width: 44, height: 44 },
});
