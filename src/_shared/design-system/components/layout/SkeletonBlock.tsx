import { Box, type BoxProps } from '../Box';

/** The loading placeholder of a picture or text. */
export const SkeletonBlock = (props: BoxProps) => <Box backgroundColorKey="kuv_sem_color_onSurface_muted" {...props} />;
