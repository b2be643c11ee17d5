import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { RecipesCollection } from './RecipesCollection';

/** The recipes of a small kitchen appliance. */
export const KsdaRecipesScreen = () => (
  <PageFrame title={translate('IH.DASHBOARD_MENU.RECIPES')}>
    <Box paddingBottom={200}>
      <RecipesCollection />
    </Box>
  </PageFrame>
);
