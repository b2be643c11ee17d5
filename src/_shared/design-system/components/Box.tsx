/*
 * Turns layout props and design tokens into one style list and puts it on a plain `View`, or on a
 * `CustomPressable` when `onPress` is given. Props that the function doesn't name are gathered in
 * `layout` and become styles. A picture, if there is one, lies with its shade under the children,
 * in both forms.
 */
import type { ReactNode } from 'react';
import {
  ImageBackground,
  StyleSheet,
  View,
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { ariaProps, type Accessibility } from '../model/ariaProps';
import type { SemanticColorKey, SemanticRadiusKey } from '../model/tokens/createSemanticTokens';
import { CustomPressable } from './CustomPressable';
import { useDesignSystem } from './DesignSystemProvider';

/**
 * The style properties that can be passed directly. A new one that `Box` doesn't have to treat
 * specially only needs to be added here.
 */
type Layout = Pick<
  ViewStyle,
  | 'flex'
  | 'flexDirection'
  | 'flexGrow'
  | 'flexShrink'
  | 'flexWrap'
  | 'alignItems'
  | 'alignSelf'
  | 'justifyContent'
  | 'gap'
  | 'position'
  | 'top'
  | 'right'
  | 'bottom'
  | 'left'
  | 'zIndex'
  | 'overflow'
  | 'width'
  | 'height'
  | 'minWidth'
  | 'minHeight'
  | 'maxWidth'
  | 'maxHeight'
  | 'padding'
  | 'paddingHorizontal'
  | 'paddingVertical'
  | 'paddingTop'
  | 'paddingBottom'
  | 'paddingLeft'
  | 'paddingRight'
  | 'margin'
  | 'marginTop'
  | 'marginBottom'
  | 'marginLeft'
  | 'marginRight'
  | 'backgroundColor'
  | 'opacity'
  | 'borderWidth'
  | 'borderColor'
  | 'borderRadius'
  | 'borderTopLeftRadius'
  | 'borderTopRightRadius'
  | 'borderBottomLeftRadius'
  | 'borderBottomRightRadius'
>;

/**
 * A new property that isn't a style has to be destructured in `Box`, or it ends up in the style
 * through `...layout`.
 */
export interface BoxProps extends Layout, Accessibility {
  /** A semantic colour, used when `backgroundColor` is undefined. */
  backgroundColorKey?: SemanticColorKey;
  borderRadiusKey?: SemanticRadiusKey;
  /** A picture behind the children, with a gradient to black at the bottom so that text is readable. */
  backgroundImage?: ImageSourcePropType;
  backgroundImageResizeMode?: ImageResizeMode;
  backgroundImageStyle?: StyleProp<ImageStyle>;
  isVisible?: boolean;
  onPress?: () => void;
  onLayout?: ViewProps['onLayout'];
  /**
   * Goes into the style with the layout properties, not to the view as a prop.
   */
  pointerEvents?: ViewStyle['pointerEvents'];
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The layout container: a view whose styles are passed as props. */
export function Box({
  backgroundColorKey,
  borderRadiusKey = 'kuv_sem_border_radius_none',
  backgroundImage,
  backgroundImageResizeMode = 'cover',
  backgroundImageStyle,
  isVisible = true,
  onPress,
  onLayout,
  testID,
  style,
  children,
  accessible,
  accessibilityRole,
  accessibilityLabel,
  accessibilityHint,
  accessibilityState,
  accessibilityValue,
  ...layout
}: BoxProps) {
  const { colors, borders } = useDesignSystem().semanticTkn;
  // The children are unmounted, so they lose their state, and no space is kept for them.
  if (!isVisible) return null;

  // Kept apart from the box's style because the picture, the shade and the pressed overlay need
  // the same corners. A `borderRadius` of 0 also falls back to the token.
  const radius: ViewStyle = {
    borderRadius: layout.borderRadius || borders[borderRadiusKey],
    borderTopLeftRadius: layout.borderTopLeftRadius,
    borderTopRightRadius: layout.borderTopRightRadius,
    borderBottomLeftRadius: layout.borderBottomLeftRadius,
    borderBottomRightRadius: layout.borderBottomRightRadius,
  };
  // Later entries win, so `style` can override each of the others.
  const boxStyle = [
    layout,
    radius,
    { backgroundColor: layout.backgroundColor ?? (backgroundColorKey && colors[backgroundColorKey]) },
    style,
  ];
  const accessibility = {
    accessible,
    accessibilityRole,
    accessibilityLabel,
    accessibilityHint,
    accessibilityState,
    accessibilityValue,
  };

  // The order is the stacking order: picture, shade, children.
  const content = backgroundImage ? (
    <>
      <ImageBackground
        source={backgroundImage}
        resizeMode={backgroundImageResizeMode}
        style={StyleSheet.absoluteFill}
        imageStyle={[radius as ImageStyle, backgroundImageStyle]}
      />
      <View style={[StyleSheet.absoluteFill, styles.shade, radius]} />
      {children}
    </>
  ) : (
    children
  );

  // The raw accessibility properties are passed on here because `CustomPressable` calls
  // `ariaProps` itself, after its default role of button has been applied.
  if (onPress) {
    const pressedStyle = [radius, { backgroundColor: colors.kuv_sem_color_stateLayer_neutral }];
    return (
      <CustomPressable
        {...accessibility}
        onPress={onPress}
        onLayout={onLayout}
        testID={testID}
        style={boxStyle}
        pressableStyle={pressedStyle}
      >
        {content}
      </CustomPressable>
    );
  }
  return (
    <View {...ariaProps(accessibility)} onLayout={onLayout} testID={testID} style={boxStyle}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  shade: { backgroundImage: 'linear-gradient(rgba(0, 0, 0, 0) 0%, #000 92%)', pointerEvents: 'none' },
});
