import { Box } from '@/_shared/design-system/components/Box';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

/** The heading of a step. Takes text keys. */
export const Question = ({ title, subtitle }: { title: string; subtitle?: string }) => (
  <Box gap={4}>
    <SectionTitle variant="title_md">{translate(title)}</SectionTitle>
    {!!subtitle && <Typography variant="body_md_regular">{translate(subtitle)}</Typography>}
  </Box>
);
