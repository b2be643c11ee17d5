/*
 * Fills the announcement layout with a picture, texts and, depending on the route, a way to the
 * recipes. With an `applianceId` it also shows a few picks and a button that leads to that
 * appliance's recipes tab; without one, closing is the only action.
 */
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { ButtonLoader } from '@/_shared/kuv-ui/components/text-buttons/ButtonLoader';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { SeasonalPicks } from './SeasonalPicks';
import { TemplateHeaderGradient } from './TemplateHeaderGradient';

/** Announces the new seasonal recipes, and links to those for the appliance in the route's parameters. */
export function NewSeasonalRecipes() {
  const { applianceId } = useKuvRoute<'NewSeasonalRecipes'>().params;
  const picture = useAssetPicture('GENERAL.NEW_SEASONAL_RECIPES');

  // The address is a parameter because TypeScript doesn't carry the check of `applianceId` into a
  // hoisted function declaration.
  function showRecipes(macAddress: string) {
    // Removes the announcement from the history.
    NavigationService.goBack();
    // Must come after `goBack`: in the reverse order, going back would leave the dashboard that
    // has just been opened.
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
