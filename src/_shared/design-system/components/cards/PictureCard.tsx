/*
 * Puts a picture over a block of marks, title and description within a CardFrame. EditorialCard
 * fills it with its contents; the radius, gap and padding are the editorialCard tokens that
 * EditorialSkeleton uses too.
 */
import type { ReactNode } from 'react';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Picture, type PictureSource } from '../layout/Picture';
import { Remark } from '../Remark';
import { Typography } from '../Typography';
import { CardFrame, type CardFrameProps } from './CardFrame';

/**
 * Callers can set just these few props of the frame, so corner radius and maximum width remain in
 * the hands of this card.
 */
interface PictureCardProps extends Pick<CardFrameProps, 'width' | 'flexGrow' | 'onPress' | 'testID'> {
  image?: PictureSource;
  imageHeight?: number;
  /** Small marks above the title. */
  marks?: ReactNode;
  title?: string;
  /**
   * Null, undefined and an empty text all leave the description out.
   */
  description?: string | null;
}

/** A picture over its texts: the form of everything that invites to read. */
export function PictureCard({ image, imageHeight = 160, marks, title, description, ...frame }: PictureCardProps) {
  const { editorialCard } = useDesignSystem().componentTkn;
  // Only an undefined image removes the picture area. Long texts are cut, the title after three
  // lines and the description after six.
  return (
    <CardFrame maxWidth="100%" borderRadius={editorialCard.kuv_comp_editorialCard_cornerRadius} {...frame}>
      {image !== undefined && <Picture source={image} height={imageHeight} iconMonochromeName="icon.common.news" />}
      <Box
        gap={editorialCard.kuv_comp_editorialCard_textContainer_gap}
        padding={editorialCard.kuv_comp_editorialCard_textContainer_padding}
      >
        {marks}
        {!!title && (
          <Typography variant="body_md_bold" numberOfLines={3}>
            {title}
          </Typography>
        )}
        {!!description && <Remark numberOfLines={6}>{description}</Remark>}
      </Box>
    </CardFrame>
  );
}
