import { Typography, type TypographyProps } from './Typography';

/** The title of a dialog, a card or a part of a page. */
export const SectionTitle = (props: Partial<TypographyProps>) => (
  <Typography variant="title_sm" headingLevel={2} {...props} />
);
