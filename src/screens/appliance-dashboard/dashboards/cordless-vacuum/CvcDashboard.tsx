/*
 * Draws the start page of a cordless vacuum: the next maintenances, a link to the help, and a
 * section with the warranty card and the newest tips. The appliance record decides about
 * maintenance and the warranty, while `useHintCategories` provides the tips with their loading
 * status. The rest of the page doesn't wait for the tips, as only their section shows a skeleton
 * or a note to retry.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { EditorialSkeleton } from '@/_shared/design-system/components/cards/EditorialSkeleton';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { CVCSeries } from '@/appliances/model/series';
import { useHintCategories } from '@/screens/content/hints/useHints';
import { CategoryCards } from '../../contents-only/components/CategoryCards';
import { ContentsFrame } from '../../contents-only/components/ContentsFrame';
import { NextMaintenances } from '../../contents-only/components/NextMaintenances';
import { NotLoadedNote } from '../../contents-only/components/NotLoadedNote';
import { newestCategories } from '../../contents-only/model/hintCategories';
import { WarrantyCard } from '../../contents-only/warranty/WarrantyCard';
import { useIsShared } from '../../settings/info/useIsShared';

/**
 * The tips are a screen inside the tab navigator, so the navigation goes to the navigator and
 * names the screen in its parameters.
 */
const openDiscover = () => NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.CvcDiscover });

/** The dashboard of a cordless vacuum, with or without a connection. */
export function CvcDashboard() {
  // Without a record the series is `undefined`, which isn't TBK6, so the maintenances aren't
  // marked as unavailable.
  const series = useApplianceRecord()?.series;
  const isShared = useIsShared();
  // The cards are drawn whatever the status is, so categories that are already there stay visible
  // beside the skeleton or the note.
  const { categories, status, reload } = useHintCategories();
  return (
    <ContentsFrame>
      <NextMaintenances route={Screen.MaintenanceCVC} isUnavailable={series === CVCSeries.TBK6} />
      <List.Item>
        <Item.Semantic
          title={translate('CVC.HELP.ROW')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.help' }}
          interactionType="navigation"
          onPress={() => NavigationService.navigate(Screen.ApplianceHelpCvc)}
          testID="vacuum-help"
        />
      </List.Item>
      <Box gap={12}>
        <Heading
          bold
          title={translate('CVC.DASHBOARD.HINTS_AND_TIPS')}
          link={{ label: translate('GLOBALS.GENERAL.SEE_ALL'), onPress: openDiscover }}
        />
        {!isShared && <WarrantyCard />}
        {status === 'loading' && <EditorialSkeleton width="100%" image title />}
        {status === 'failed' && <NotLoadedNote title="CONTENTS.NO_HINTS" onRetry={reload} />}
        <CategoryCards categories={newestCategories(categories)} />
      </Box>
    </ContentsFrame>
  );
}
