/*
 * Puts a picture, requested as an 'offer' one, a title and a description above each other.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { contentPicture } from '@/media/pictures/model/contentPicture';

/**
 * All are optional, as a field missing from the content is undefined. A missing or empty
 * description renders nothing, not an empty paragraph.
 */
interface PromoStoryProps {
  picture?: string;
  title?: string;
  description?: string;
}

/** How every step of a promotion begins. */
export const PromoStory = ({ picture, title, description }: PromoStoryProps) => (
  <Box gap={8}>
    <Picture source={contentPicture('offer', picture)} height={168} borderRadius={16} marginBottom={8} />
    <SectionTitle>{title}</SectionTitle>
    {!!description && <Typography variant="body_md_regular">{description}</Typography>}
  </Box>
);
