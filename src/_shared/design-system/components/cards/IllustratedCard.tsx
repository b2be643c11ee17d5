/*
 * Lays out an illustration, a title and a description inside a CardFrame, with the children last.
 * FeatureCard and HighlightCard build on it and bring their own tokens.
 */
import type { IllustrationName } from '@/media/icons/model/illustrations';
import { Box } from '../Box';
import { Illustration } from '../icon/Illustration';
import { Remark } from '../Remark';
import { Typography } from '../Typography';
import { CardFrame, type CardFrameProps } from './CardFrame';

export interface IllustratedCardProps extends CardFrameProps {
  illustrationName?: IllustrationName;
  title?: string;
  description?: string;
  /** The spacing between illustration, texts and children. */
  gap?: number;
  gapText?: number;
}

/** An illustration over its texts, and room for buttons below. */
export function IllustratedCard(props: IllustratedCardProps) {
  // Whatever isn't named here goes to the CardFrame, including gap, onPress and the sizes. A new
  // prop meant for this layout must be taken out here, or it ends up on the frame.
  const { illustrationName, title, description, gapText = 4, children, ...frame } = props;
  return (
    <CardFrame {...frame}>
      {illustrationName && <Illustration name={illustrationName} />}
      <Box gap={gapText}>
        {!!title && <Typography variant="body_md_bold">{title}</Typography>}
        {!!description && <Remark>{description}</Remark>}
      </Box>
      {children}
    </CardFrame>
  );
}
