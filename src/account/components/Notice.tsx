/*
 * Draws a message on a tinted box and has it spoken. The kind picks a background and a matching
 * text colour from two tables, and the same text goes to the box and to the speech hook.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useSpoken } from '@/app/core/useSpoken';

interface NoticeProps {
  text: string;
  kind?: 'warning' | 'error' | 'success';
}

const backgrounds = {
  warning: 'kuv_sem_color_state_warningContainer',
  error: 'kuv_sem_color_state_errorContainer',
  success: 'kuv_sem_color_state_successContainer',
} as const;

/**
 * Needs the same keys as the backgrounds, since one kind indexes both. The box takes its token by
 * name, while the text needs the colour looked up first.
 */
const inks = {
  warning: 'kuv_sem_color_state_onWarningContainer',
  error: 'kuv_sem_color_state_onErrorContainer',
  success: 'kuv_sem_color_state_onSuccessContainer',
} as const;

/** A message that belongs to no single field. Screen readers announce it when it appears. */
export function Notice({ text, kind = 'error' }: NoticeProps) {
  const { colors } = useDesignSystem().semanticTkn;
  useSpoken(text);
  return (
    <Box
      accessibilityRole="alert"
      padding={12}
      borderRadiusKey="kuv_sem_border_radius_md"
      backgroundColorKey={backgrounds[kind]}
    >
      <Typography variant="body_sm_regular" color={colors[inks[kind]]}>
        {text}
      </Typography>
    </Box>
  );
}
