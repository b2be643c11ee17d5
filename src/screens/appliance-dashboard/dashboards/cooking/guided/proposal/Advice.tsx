import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';

/** Advice for the person, shown next to the settings. */
export const Advice = ({ parts }: { parts: readonly { title: string; text: string }[] }) =>
  parts.map(({ title, text }) => (
    <Box key={title} gap={4}>
      <Typography variant="title_xs" headingLevel={3}>
        {title}
      </Typography>
      <Typography variant="body_md_regular">{text}</Typography>
    </Box>
  ));
