/*
 * Draws a horizontal row around its children, with padding, gap, corner radius and background
 * taken from the item tokens. The same style array goes to one of two hosts: a plain View when
 * there is no onPress, or a CustomPressable that also gets the accessibility props and the
 * disabled state. Other rows of this folder pass their content through it, so a change here
 * reaches them too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Accessibility } from '../../model/ariaProps';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';

export interface ItemFrameProps extends Accessibility {
  /** Makes the whole row pressable. */
  onPress?: () => void;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
  backgroundColor?: string;
  pressedBackground?: string;
  /** For rows with more than a line of text. */
  alignItems?: 'center' | 'flex-start';
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of every list row. */
export function ItemFrame(props: ItemFrameProps) {
  const {
    onPress,
    isDisabled,
    backgroundColor,
    pressedBackground,
    alignItems = 'center',
    testID,
    style,
    children,
  } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { item } = componentTkn;
  const borderRadius = item.kuv_comp_item_cornerRadius;
  // Later entries win, so the caller's style can override anything set before it. ItemGallery
  // relies on this to turn the row into a column.
  const frame = [
    styles.row,
    {
      alignItems,
      padding: item.kuv_comp_item_padding,
      gap: item.kuv_comp_item_gap,
      borderRadius,
      backgroundColor: backgroundColor ?? item.kuv_comp_item_backgroundColor,
    },
    style,
  ];

  // Without onPress nothing can be pressed, so isDisabled, disabledReason, pressedBackground and
  // the accessibility props have no effect. A label for such a row must sit on a child, as in
  // ItemInfo.
  if (!onPress) {
    return (
      <View testID={testID} style={frame}>
        {children}
      </View>
    );
  }
  // The pressed layer repeats the frame's corner radius, so that its colour keeps to the row's
  // rounded shape.
  return (
    <CustomPressable
      accessibilityRole={props.accessibilityRole}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      accessibilityState={props.accessibilityState}
      testID={testID}
      onPress={onPress}
      isDisabled={isDisabled}
      disabledReason={props.disabledReason}
      style={frame}
      pressableStyle={{
        borderRadius,
        backgroundColor: pressedBackground ?? semanticTkn.colors.kuv_sem_color_stateLayer_neutral,
      }}
    >
      {children}
    </CustomPressable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', width: '100%' } });
