import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { ButtonLoader } from '@/_shared/kuv-ui/components/text-buttons/ButtonLoader';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { hobsSlice } from '../../state/hobsSlice';
import { useOpenRecipe } from '../useOpenRecipe';
import { TemplateHeaderGradient } from './TemplateHeaderGradient';
import { useSeasonalRecipes } from './useSeasonalRecipes';

const SHOWN = 3;

/** Some of the seasonal recipes, side by side. */
function SeasonalPicks() {
  useSeasonalRecipes();
  const openRecipe = useOpenRecipe();
  const { data } = useAppSelector(hobsSlice.selectors.getSeasonalRecipes);
  return (
    <Box flexDirection="row" gap={8} marginTop={12}>
      {data.slice(0, SHOWN).map((recipe) => (
        <Box key={recipe.idRef} flex={1} gap={8} accessibilityRole="button" onPress={() => openRecipe(recipe)}>
          <Picture
            source={contentPicture('recipe', recipe.image)}
            height={96}
            borderRadiusKey="kuv_sem_border_radius_lg"
          />
          <Typography variant="body_sm_bold" textAlign="center">
            {translate(recipe.title)}
          </Typography>
        </Box>
      ))}
    </Box>
  );
}

/** Announces the new seasonal recipes, and links to those for the appliance in the route's parameters. */
export function NewSeasonalRecipes() {
  const { applianceId } = useKuvRoute<'NewSeasonalRecipes'>().params;
  const picture = useAssetPicture('GENERAL.NEW_SEASONAL_RECIPES');

  function showRecipes(macAddress: string) {
    // Removes the announcement from the history.
    NavigationService.goBack();
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { macAddress, screen: Screen.Recipes });
  }

  return (
    <TemplateHeaderGradient
      assetImageUri={picture.uri}
      bigImageSize
      primaryGradientColor={colors.hippiBlue}
      closeOnPress={NavigationService.goBack}
      title={translate('IH.RECIPES.NEW_SEASONAL_RECIPES_MODAL_TITLE')}
      subtitle={translate('IH.RECIPES.NEW_SEASONAL_RECIPES_MODAL_DESC')}
      footer={
        applianceId && (
          <ButtonLoader
            text={translate('GLOBALS.GENERAL.GOT_IT')}
            style={{ backgroundColor: colors.mineShaft }}
            onPress={() => showRecipes(applianceId)}
          />
        )
      }
    >
      {applianceId && <SeasonalPicks />}
    </TemplateHeaderGradient>
  );
}
