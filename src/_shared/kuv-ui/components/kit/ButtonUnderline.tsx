/*
 * Draws a bold blue text that can be pressed, underlined and capitalised unless the caller turns
 * that off. The box around it aligns itself to the start, so the area to press is as wide as the
 * label and not as the parent.
 */
import { memo } from 'react';
import { KitBox } from '@/_shared/design-system/components/layout/KitBox';
import { KitTypography } from './KitTypography';

interface ButtonUnderlineProps {
  /**
   * A new function on each render of the parent defeats `memo`; the label is a string and compares
   * by value.
   */
  onPress?: () => void;
  underline?: boolean;
  capitalize?: boolean;
  /** The label. */
  children?: string;
}

/** A text link of the small kit. */
export const ButtonUnderline = memo(function ButtonUnderline(props: ButtonUnderlineProps) {
  const { onPress, underline = true, capitalize = true, children } = props;
  return (
    <KitBox alignSelf="flex-start" onPress={() => onPress?.()}>
      <KitTypography
        size="14px"
        lineHeight="20px"
        weight="bold"
        colorScheme="blue-100"
        underline={underline}
        capitalize={capitalize}
      >
        {children}
      </KitTypography>
    </KitBox>
  );
});

ButtonUnderline.displayName = 'ButtonUnderline';
