import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { IllustrationName } from '@/media/icons/model/illustrations';

interface Props {
  illustration: IllustrationName;
  /** Text keys. */
  title: string;
  description: string;
  values?: Record<string, string>;
  children?: ReactNode;
}

export function HomeMessage({ illustration, title, description, values, children }: Props) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <Box alignItems="center" gap={8} paddingTop={48} paddingHorizontal={16}>
      <Illustration name={illustration} size="lg" />
      <Typography variant="title_sm" textAlign="center" headingLevel={2}>
        {translate(title)}
      </Typography>
      <Typography variant="body_md_regular" textAlign="center" color={colors.kuv_sem_color_onSurface_secondary}>
        {translate(description, values)}
      </Typography>
      <Box alignItems="center" gap={8} paddingTop={16}>
        {children}
      </Box>
    </Box>
  );
}
