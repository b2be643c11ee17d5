import { Box, type BoxProps } from '../Box';

export interface CardFrameProps extends BoxProps {
  /** Ignores presses, and is announced as disabled. */
  isDisabled?: boolean;
}

/** The background of every card. With `onPress` the whole card is one button. */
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
