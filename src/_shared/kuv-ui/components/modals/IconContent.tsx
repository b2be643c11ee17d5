/*
 * Stacks the icon it gets above a container with the title and subtitle, passing on the caller's
 * styles and adding none itself.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { TypedText } from '../visuals/TypedText';

interface IconContentProps {
  /** The icon. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  /**
   * An empty title or subtitle renders nothing: the !! keeps an empty string from landing as bare
   * text in the View.
   */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
}

/** An icon with a title and a text. */
export const IconContent = (props: IconContentProps) => (
  <View style={props.style}>
    {props.children}
    <View style={props.textContainerStyle}>
      {!!props.title && <TypedText style={props.titleStyle}>{props.title}</TypedText>}
      {!!props.subtitle && <TypedText style={props.subtitleStyle}>{props.subtitle}</TypedText>}
    </View>
  </View>
);
