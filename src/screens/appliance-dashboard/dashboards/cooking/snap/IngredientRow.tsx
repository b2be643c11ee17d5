import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import { manualIngredient } from '@/generated/icons/named';
import type { SnappedIngredient } from '../state/snapAndCookSlice';
import { ingredientName } from './model/ingredientName';

/**
 * The callbacks take no arguments, so the parent must bind them to the ingredient of this row.
 */
interface IngredientRowProps {
  ingredient: SnappedIngredient;
  onRename: () => void;
  onDelete: () => void;
}

export function IngredientRow({ ingredient, onRename, onDelete }: IngredientRowProps) {
  // An empty uri is falsy, so a typed ingredient, stored with '', gets the icon; passing '' to
  // Picture would leave it without an image to load.
  const { uri } = ingredient;
  // Also goes into the labels of both buttons, so that a screen reader can tell the pencil of one
  // row from that of the next.
  const name = ingredientName(ingredient);
  return (
    <CardFrame flexDirection="row" alignItems="center" padding={8} borderRadius={10} testID="ingredient">
      <Box
        width={48}
        height={48}
        alignItems="center"
        justifyContent="center"
        borderRadius={8}
        overflow="hidden"
        backgroundColorKey="kuv_sem_color_surface_low"
      >
        {uri ? <Picture source={{ uri }} /> : <IconMonochrome name={manualIngredient} />}
      </Box>
      <Box flex={1} paddingHorizontal={12}>
        <Typography variant="body_md_regular" numberOfLines={1}>
          {name}
        </Typography>
      </Box>
      <Button.Icon
        variant="ghost"
        iconMonochromeName={GlyphMap.pencil}
        color={colors.mineShaft}
        accessibilityLabel={translate('SNAP_AND_COOK.RENAME_ONE', { name })}
        onPress={onRename}
      />
      <Button.Icon
        variant="ghost"
        iconMonochromeName={GlyphMap['trash-can']}
        color={colors.red}
        accessibilityLabel={translate('SNAP_AND_COOK.DELETE_ONE', { name })}
        onPress={onDelete}
      />
    </CardFrame>
  );
}
