import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

/** The heading of a step. Takes text keys. */
export const Question = ({ title, subtitle }: { title: string; subtitle?: string }) => (
  <Box gap={4}>
    <Typography variant="title_md" headingLevel={2}>
      {translate(title)}
    </Typography>
    {!!subtitle && <Typography variant="body_md_regular">{translate(subtitle)}</Typography>}
  </Box>
);
