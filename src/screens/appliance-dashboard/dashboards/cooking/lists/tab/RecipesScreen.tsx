/*
 * Shows the recipes page and decides which shelf is on it. A stand-alone probe gets its own page;
 * otherwise the shelf follows either the route's parameters or the last pressed tab, whichever is
 * newer. The OWN and JOLLY shelves share one component, which can also switch to OWN itself.
 * Opening the page runs `useRecipeInProgress` too, which may offer the way back to a recipe that
 * is cooking.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { getReach } from '../../../../state/getReach';
import { getJollySlots } from '../../../ovens/state/ovenFacts';
import { getIsProbeAlone } from '../../state/getIsProbeAlone';
import { ProbeRecipes } from '../grid/ProbeRecipes';
import { openAllRecipes } from '../openAllRecipes';
import { CatalogueRecipes } from './CatalogueRecipes';
import { OwnRecipes } from './OwnRecipes';
import { useRecipeInProgress } from './useRecipeInProgress';

/**
 * Each id is also the end of a text key, `RECIPES_TAB.SHELF.`, so a new shelf needs a text as
 * well.
 */
type Shelf = 'CATALOGUE' | 'OWN' | 'JOLLY';

const takesOwnRecipes = (state: AppState) =>
  ['OV', 'IH'].includes(getActiveApplianceType(state) ?? '') && getReach(state) !== 'CONTENTS_ONLY';

function ApplianceRecipes() {
  const { params } = useKuvRoute<'Recipes'>();
  const hasOwn = useAppSelector(takesOwnRecipes);
  const hasJolly = useAppSelector(getJollySlots) > 0;
  useRecipeInProgress();

  // The pressed tab stays selected until the route's parameters change.
  const [pressed, setPressed] = useState<{ shelf: Shelf; under?: object }>({ shelf: 'CATALOGUE' });
  const asked = params.isJollySection ? 'JOLLY' : params.isOwnSection && 'OWN';
  // Parameters are compared by identity. With `isOwnSection` set the page opens on OWN; pressing
  // CATALOGUE stores the current parameters, so the press wins. A new parameters object that asks
  // for OWN wins again, while one that asks for nothing leaves the pressed shelf.
  const shelf = asked && pressed.under !== params ? asked : pressed.shelf;
  const show = (chosen: Shelf) => setPressed({ shelf: chosen, under: params });
  const shelves: Shelf[] = hasJolly ? ['CATALOGUE', 'OWN', 'JOLLY'] : ['CATALOGUE', 'OWN'];

  return (
    <PageFrame
      title={translate('IH.DASHBOARD_MENU.RECIPES')}
      action={{
        iconMonochromeName: 'icon.cross.filter',
        accessibilityLabel: translate('IH.RECIPES.ALL_RECIPES'),
        onPress: openAllRecipes,
      }}
    >
      <Box gap={20} paddingBottom={48}>
        {hasOwn && (
          <TabBar
            tabs={shelves.map((id) => ({ id, label: translate(`RECIPES_TAB.SHELF.${id}`) }))}
            selected={shelf}
            onSelect={show}
          />
        )}
        {shelf === 'CATALOGUE' ? (
          <CatalogueRecipes />
        ) : (
          <OwnRecipes isJollySection={shelf === 'JOLLY'} showOwn={() => show('OWN')} />
        )}
      </Box>
    </PageFrame>
  );
}

/** The start page for the recipes of a hob, an oven or a microwave. A stand-alone probe has no appliance. */
export function RecipesScreen() {
  const macAddress = useMacAddress();
  const isProbe = useAppSelector(getIsProbeAlone);
  // The key remounts the page for another appliance, which resets the pressed tab and the hook's
  // memory of the answered offer.
  return isProbe ? <ProbeRecipes /> : <ApplianceRecipes key={macAddress} />;
}
