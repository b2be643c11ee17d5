/*
 * Draws a program as a list row: picture, then title with badges, details and tags, then a chevron
 * if there is an action. The search term runs through title, details and tags alike, so a match is
 * marked wherever it occurs. While loading, ProgramDetailSkeleton replaces the row.
 */
import { Children, type ReactNode } from 'react';
import { Avatar } from '../badges/Avatar';
import { Tag } from '../badges/Tag';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import type { PictureSource } from '../layout/Picture';
import { Remark } from '../Remark';
import { Typography } from '../Typography';
import { CardFrame } from './CardFrame';
import { ProgramDetailSkeleton } from './ProgramDetailSkeleton';

interface ProgramDetailCardProps {
  title: string;
  details?: string;
  /** The search term, which is highlighted in the texts. */
  searchString?: string;
  /** Names of categories. */
  tags?: readonly string[];
  /** Small signs, such as `Icon.Theme`. */
  badges?: ReactNode[];
  faviconSource?: PictureSource;
  /**
   * Makes the card pressable and brings in the chevron; without it the row is for reading only.
   */
  action?: { onPress: () => void };
  isLoading?: boolean;
}

/** One program of a list. */
export function ProgramDetailCard(props: ProgramDetailCardProps) {
  // The empty default lets the tag row be checked by length without a test for undefined.
  const { title, details, searchString, tags = [], badges, faviconSource, action, isLoading } = props;
  const { programCard } = useDesignSystem().componentTkn;
  // Comes after the token hook, so that the number of hooks doesn't depend on isLoading.
  if (isLoading) return <ProgramDetailSkeleton />;
  // The title may shrink, which leaves room for the badges when it is long. Badges get their keys
  // from Children.toArray, whereas tags use their own text as key and so must not repeat within a
  // program.
  return (
    <CardFrame
      flexDirection="row"
      alignItems="center"
      gap={programCard.kuv_comp_programCard_gap}
      padding={programCard.kuv_comp_programCard_padding}
      borderRadius={programCard.kuv_comp_programCard_cornerRadius}
      onPress={action?.onPress}
    >
      {faviconSource !== undefined && <Avatar type="image" size="sm" source={faviconSource} />}
      <Box flex={1} gap={4}>
        <Box flexDirection="row" alignItems="center" gap={8}>
          <Typography variant="body_md_bold" searchString={searchString} style={{ flexShrink: 1 }}>
            {title}
          </Typography>
          <Box flexDirection="row" gap={4}>
            {Children.toArray(badges)}
          </Box>
        </Box>
        {!!details && (
          <Remark searchString={searchString} numberOfLines={2}>
            {details}
          </Remark>
        )}
        {tags.length > 0 && (
          <Box flexDirection="row" flexWrap="wrap" gap={4} paddingTop={4}>
            {tags.map((tag) => (
              <Tag key={tag} label={tag} searchString={searchString} />
            ))}
          </Box>
        )}
      </Box>
      {action && <IconMonochrome name="icon.common.chevron-right" colorKey="kuv_sem_color_onSurface_secondary" />}
    </CardFrame>
  );
}

ProgramDetailCard.displayName = 'Cards.ProgramDetail';
// A property on the component function itself, so it can be read from the type of a rendered
// element without comparing components.
ProgramDetailCard.isProgramDetailCardComponent = true;
