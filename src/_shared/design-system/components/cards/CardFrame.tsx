import { Box, type BoxProps } from '../Box';

export interface CardFrameProps extends BoxProps {
  /** Takes no presses, and is said to be disabled. */
  isDisabled?: boolean;
}

/** The plate under every card. With `onPress` the whole card is one button. */
export const CardFrame = ({ onPress, isDisabled = false, ...frame }: CardFrameProps) => (
  <Box
    overflow="hidden"
    backgroundColorKey="kuv_sem_color_surface_containerLow"
    accessibilityRole={onPress && 'button'}
    accessibilityState={isDisabled ? { disabled: true } : undefined}
    {...frame}
    onPress={isDisabled ? undefined : onPress}
  />
);
