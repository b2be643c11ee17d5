import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';

interface NoticeProps {
  text: string;
  isProblem?: boolean;
}

/** What a page has to say that belongs to no single field. It's read out when it appears. */
export function Notice({ text, isProblem = false }: NoticeProps) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <Box
      accessibilityRole="alert"
      padding={12}
      borderRadiusKey="kuv_sem_border_radius_md"
      backgroundColorKey={isProblem ? 'kuv_sem_color_state_errorContainer' : 'kuv_sem_color_state_warningContainer'}
    >
      <Typography
        variant="body_sm_regular"
        color={isProblem ? colors.kuv_sem_color_state_onErrorContainer : colors.kuv_sem_color_state_onWarningContainer}
      >
        {text}
      </Typography>
    </Box>
  );
}
