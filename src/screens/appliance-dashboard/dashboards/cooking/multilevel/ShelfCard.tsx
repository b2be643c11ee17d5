/*
 * Draws one shelf of a multilevel oven, either taken by a dish or free with a button that adds
 * one. ShelfCard and FreeShelf spread the same frame, so taken and free shelves share their
 * minimum height and corners. Both name the shelf through ShelfName, which passes an index from 0
 * to shelfLabel for its text key. Nothing here keeps state of its own: what is shown comes in as
 * props, and presses go to the caller's callbacks.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { Recipe } from '@/services/model/records/Recipe';
import { shelfLabel } from './model/dishes';

/**
 * One number for a card's minimum height and for both sides of the dish's picture, so that the two
 * stay in step.
 */
const HEIGHT = 112;
export const frame = { minHeight: HEIGHT, borderRadiusKey: 'kuv_sem_border_radius_lg', alignItems: 'center' } as const;

/**
 * The text keys count from 1: place 0 reads OV.MULTI_LEVEL_FUNCTION.1_POSITION_OVEN.
 */
function ShelfName({ place }: { place: number }) {
  return <Remark numberOfLines={2}>{translate(shelfLabel(place))}</Remark>;
}

interface DishFaceProps {
  title: string;
  image?: string | null;
  /** The shelf's index, from 0. */
  place: number;
  onPress: () => void;
  testID?: string;
  /**
   * Drawn below the shelf's name, in the same column as the title.
   */
  children?: ReactNode;
}

/** A dish's picture, title and shelf. */
export const DishFace = ({ title, image, place, onPress, testID, children }: DishFaceProps) => (
  <Box
    flex={1}
    flexDirection="row"
    alignItems="center"
    gap={12}
    accessibilityRole="button"
    onPress={onPress}
    testID={testID}
  >
    <Picture source={contentPicture('recipe', image)} width={HEIGHT} height={HEIGHT} />
    <Box flex={1} gap={2}>
      <Typography variant="body_md_bold" numberOfLines={2}>
        {title}
      </Typography>
      <ShelfName place={place} />
      {children}
    </Box>
  </Box>
);

interface ShelfCardProps {
  recipe: Recipe;
  /** The shelf's index, from 0. */
  place: number;
  onPress: () => void;
  onRemove: () => void;
}

/**
 * The remove button is a sibling of DishFace and not inside its pressable box, so each has its own
 * press area and its own callback.
 */
export function ShelfCard({ recipe, place, onPress, onRemove }: ShelfCardProps) {
  const { colors } = useDesignSystem().semanticTkn;
  // Translated once and used twice: as the visible title, and within the remove button's label,
  // which tells a screen reader which dish goes.
  const title = translate(recipe.title);
  return (
    <CardFrame {...frame} flexDirection="row" paddingRight={4}>
      <DishFace title={title} image={recipe.image} place={place} onPress={onPress} />
      <IconButton
        iconMonochromeName="icon.cross.delete"
        color={colors.kuv_sem_color_state_error}
        accessibilityLabel={translate('MULTILEVEL.REMOVE_DISH', { title })}
        onPress={onRemove}
      />
    </CardFrame>
  );
}

export const FreeShelf = ({ place, onAdd }: { place: number; onAdd: () => void }) => (
  <CardFrame {...frame} justifyContent="center" gap={8}>
    <ShelfName place={place} />
    <Box>
      <ActionButton
        variant="secondary"
        size="sm"
        label={translate('MULTILEVEL.ADD_RECIPE')}
        onPress={onAdd}
        testID="add-recipe"
      />
    </Box>
  </CardFrame>
);
