import { Box, type BoxProps } from '../Box';

/** Where a picture or text will be. */
export const SkeletonBlock = (props: BoxProps) => <Box backgroundColorKey="kuv_sem_color_onSurface_muted" {...props} />;
