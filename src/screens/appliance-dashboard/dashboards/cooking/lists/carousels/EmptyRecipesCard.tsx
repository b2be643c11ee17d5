import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { openAllRecipes } from '../openAllRecipes';

/** Shown when a section has no recipes. `text` is a text key. */
export const EmptyRecipesCard = ({ text }: { text: string }) => (
  <Box alignItems="center" gap={12} padding={20} borderRadius={10} backgroundColor={colors.aliceBlue}>
    <Typography variant="body_md_regular" textAlign="center">
      {translate(text)}
    </Typography>
    <Box minWidth={162}>
      <ActionButton label={translate('IH.RECIPES.ALL_RECIPES')} size="sm" isFullWidth onPress={openAllRecipes} />
    </Box>
  </Box>
);
