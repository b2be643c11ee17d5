/*
 * Draws the row that names the chosen ingredient and leads to the list of them. It holds no state:
 * whether an ingredient is given decides the colours, the text style and the text.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { ProgramOptionRow } from '@/_shared/kuv-ui/components/rows/ProgramOptionRow';
import { translate } from '@/app/core/translate';
import { VirtualLibraPlaceholder } from '@/generated/icons/widgetPages';
import type { Ingredient } from '../model/ingredients';

/**
 * Without an ingredient the icon turns grey and the second line says that nothing is selected.
 * Ingredient names are text keys, so they go through translate here, as the fallback does.
 */
export const IngredientField = ({ ingredient, onPress }: { ingredient?: Ingredient; onPress: () => void }) => (
  <ProgramOptionRow showArrow onPress={onPress}>
    <Box flexDirection="row" alignItems="center" gap={16}>
      <Box padding={8} borderRadius={12} backgroundColor={ingredient ? colors.bluLight : colors.alto}>
        <VirtualLibraPlaceholder color={ingredient ? colors.veniceBlu : colors.dimGrey} />
      </Box>
      <Box flex={1}>
        <Typography variant="body_sm_regular" color={colors.dimGrey}>
          {translate('HUBS.WIDGET.VIRTUAL_LIBRA_HOME.INGREDIENTS_TITLE')}
        </Typography>
        <Typography variant={ingredient ? 'body_md_bold' : 'body_md_regular'}>
          {translate(ingredient?.name ?? 'GLOBALS.GENERAL.NOT_SELECTED')}
        </Typography>
      </Box>
    </Box>
  </ProgramOptionRow>
);
