/*
 * Renders a main button and a small text below it that share one press handler and one disabled
 * state, so pressing either has the same effect. The subtitle is taken out of the props, and the
 * rest, including the children, goes to the main button.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ButtonBaseProps } from '@/_shared/kuv-ui/components/text-buttons/ButtonBase';
import { ButtonTextPrimary } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextPrimary';

interface ButtonTextPrimaryWhitSubProps extends ButtonBaseProps {
  onPress: () => void;
  /**
   * Already translated, as it's rendered as it is.
   */
  subTitle: string;
  children?: ReactNode;
}

/** A main button with a pressable text below. Both are disabled together. */
export const ButtonTextPrimaryWhitSub = ({ subTitle, ...button }: ButtonTextPrimaryWhitSubProps) => (
  <Box gap={4}>
    <ButtonTextPrimary {...button} />
    <CustomPressable isDisabled={button.disabled} onPress={button.onPress}>
      <Typography variant="body_sm_regular" textAlign="center">
        {subTitle}
      </Typography>
    </CustomPressable>
  </Box>
);
