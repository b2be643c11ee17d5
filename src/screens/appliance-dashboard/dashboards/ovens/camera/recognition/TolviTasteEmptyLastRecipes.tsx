/*
 * Fills the place of the last recipes with a short text and a button that opens the
 * AllTolvitasteRecipes page.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';

/**
 * Takes no props and reads no state, so the parent has to decide when there are no recipes. The
 * button sits in its own Box, apart from the text, and both are centred by the card.
 */
export const TolviTasteEmptyLastRecipes = () => (
  <CardFrame alignItems="center" gap={12} padding={16} paddingTop={20} borderRadius={10}>
    <Typography variant="body_md_bold" textAlign="center">
      {translate('OV.TOLVITASTE.NO_LAST_RECIPES')}
    </Typography>
    <Box>
      <Button.Action
        variant="secondary"
        size="sm"
        label={translate('PROGRAMS.OV.TOLVITASTE.ZARPHEN_VISION_RECIPES')}
        accessibilityLabel={translate('OV.TOLVITASTE.ZARPHEN_VISION_RECIPES')}
        onPress={() => NavigationService.navigate('AllTolvitasteRecipes')}
        testID="Zarphen Vision Recipes"
      />
    </Box>
  </CardFrame>
);
