/*
 * Centres an illustration, a title, a description and optional buttons for a home that has no
 * cards to show. EmptyHome and NoCards choose the contents and pass their buttons as children.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { IllustrationName } from '@/media/icons/model/illustrations';

/**
 * Title and description are translated here, so callers pass keys and not finished text.
 */
interface Props {
  illustration: IllustrationName;
  /** Text keys. */
  title: string;
  description: string;
  /**
   * Fills placeholders in the description only, such as the owner's name from EmptyHome; the title
   * is translated without values.
   */
  values?: Record<string, string>;
  children?: ReactNode;
}

export function HomeMessage({ illustration, title, description, values, children }: Props) {
  return (
    <Box alignItems="center" gap={8} paddingTop={48} paddingHorizontal={16}>
      <Illustration name={illustration} size="lg" />
      <SectionTitle textAlign="center">{translate(title)}</SectionTitle>
      <Typography variant="body_md_regular" textAlign="center" colorKey="kuv_sem_color_onSurface_secondary">
        {translate(description, values)}
      </Typography>
      <Box alignItems="center" gap={8} paddingTop={16}>
        {children}
      </Box>
    </Box>
  );
}
