import { Typography, type TypographyProps } from './Typography';

/** Small print: a unit, a day, what a value means. */
export function Remark(props: Omit<TypographyProps, 'variant' | 'color' | 'colorKey'>) {
  return <Typography {...props} variant="body_sm_regular" colorKey="kuv_sem_color_onSurface_secondary" />;
}
