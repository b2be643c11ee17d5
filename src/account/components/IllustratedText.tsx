/*
 * Centres an illustration above a heading and an optional description, as the message of a
 * full-screen page.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { IllustrationName } from '@/media/icons/model/illustrations';

/**
 * Exported because FeedbackModal extends it and passes these props on. Its title is used twice
 * there: as the visible heading here and as the name of the overlay window.
 */
export interface IllustratedTextProps {
  illustrationName: IllustrationName;
  title: string;
  description?: string;
}

export function IllustratedText({ illustrationName, title, description }: IllustratedTextProps) {
  return (
    <Box alignItems="center" gap={16} paddingHorizontal={24}>
      <Illustration name={illustrationName} size="xl" />
      <Typography variant="title_lg" headingLevel={1} textAlign="center">
        {title}
      </Typography>
      {description && (
        <Typography variant="body_md_regular" colorKey="kuv_sem_color_onSurface_secondary" textAlign="center">
          {description}
        </Typography>
      )}
    </Box>
  );
}
