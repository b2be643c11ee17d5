/*
 * Draws a dish as a pressable card in one of several layouts. The shape picks an entry in a table,
 * whose parts go to the frame, the picture and the title.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { contentPicture } from '@/media/pictures/model/contentPicture';

/**
 * The constant assertion keeps the title values literal, so that they fit the typography variants.
 */
const shapes = {
  /** The large card is for the camera's suggestion. */
  large: { frame: {}, picture: { height: 180 }, title: 'title_sm' },
  row: {
    frame: { flexDirection: 'row', alignItems: 'center' },
    picture: { width: '33%', height: 84 },
    title: 'body_md_bold',
  },
  tile: { frame: { width: 156 }, picture: { height: 108 }, title: 'body_sm_bold' },
} as const;

interface DishCardProps {
  title: string;
  subtitle?: string;
  image?: string;
  /**
   * Taken from the table's keys, so a new entry there is accepted here at once.
   */
  shape: keyof typeof shapes;
  onPress: () => void;
}

/**
 * The subtitle is left out when missing or empty. The text box may shrink, so that a long title
 * wraps beside the picture in the row shape.
 */
export function DishCard({ title, subtitle, image, shape, onPress }: DishCardProps) {
  const look = shapes[shape];
  return (
    <CardFrame {...look.frame} borderRadius={10} onPress={onPress} testID={`dish-${shape}`}>
      <Picture source={contentPicture('recipe', image)} {...look.picture} />
      <Box flexShrink={1} gap={2} padding={12}>
        {!!subtitle && <Typography variant="body_sm_regular">{subtitle}</Typography>}
        <Typography variant={look.title}>{title}</Typography>
      </Box>
    </CardFrame>
  );
}
