/*
 * Draws the page about one appliance: how it can be reached, its facts, and what its owner can do
 * with it. Reachability picks the texts and the icon at the top, and also decides with the type
 * whether the row for changing Wi-Fi is visible. For a shared appliance a notice appears, and the
 * rows for name, purchase date, wallet and Wi-Fi are left out along with the removal button. The
 * rows and the button lead to other pages, so nothing is changed here.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { dateText, momentText } from '@/app/core/dates';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { rowTo } from '@/app/frame/navigation/rowTo';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useLastKnown } from '@/appliances/hooks/useLastKnown';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { isInverter } from '@/appliances/model/ApplianceType';
import { dayOf } from '@/screens/support/receipts/model/dayOf';
import { useReach } from '../../components/useReach';
import { factsOf, lastOnlineOf } from '../../model/factsOf';
import { useIsShared } from './useIsShared';

/** An appliance's data, connection, name and date of purchase, and the button to remove it. */
export function ApplianceInfoScreen() {
  const appliance = useApplianceRecord();
  // True only if both the user's identity and the owner's key are known and differ. While either
  // is missing, the page is drawn as for the owner.
  const isShared = useIsShared();
  // The value becomes part of text keys: 'OFFLINE' reads APPLIANCE_DASHBOARD.OFFLINE_TITLE and
  // APPLIANCE_DASHBOARD.OFFLINE_DESCRIPTION. A further value therefore needs both texts.
  const reach = useReach();
  // Fills the `moment` placeholder in the description of the reachability item.
  const moment = useLastKnown();
  const today = useToday();
  // The time of the last contact is worked out only for an offline appliance with live data.
  // Otherwise the text is empty, which leaves the item without its feedback label.
  const heard = useFromAppliance((live) => (live && reach === 'OFFLINE' ? momentText(lastOnlineOf(live), today) : ''));
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render, with or without an appliance.
  if (!appliance) return null;

  const { macAddress, purchaseDate } = appliance;
  // Serves both as the page's subtitle and as the description of the row for renaming, so the two
  // always agree.
  const name = getApplianceLabel(appliance);
  return (
    <PageFrame title={translate('APPLIANCE_DASHBOARD.ABOUT')} subtitle={name}>
      <Box gap={16}>
        <List.Item>
          <Item.Info
            title={translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`)}
            description={translate(`APPLIANCE_DASHBOARD.${reach}_DESCRIPTION`, { moment })}
            feedback={heard ? { label: translate('APPLIANCE_DASHBOARD.LAST_HEARD', { time: heard }) } : undefined}
            leadingIcon={{ iconMonochromeName: reach === 'REACHABLE' ? 'icon.cross.check' : 'icon.cross.info' }}
            testID="reach"
          />
          <Item.Info
            isVisible={isShared}
            title={translate('APPLIANCE_DASHBOARD.SHARED_TITLE')}
            description={translate('APPLIANCE_DASHBOARD.SHARED_DESCRIPTION')}
            leadingIcon={{ iconMonochromeName: 'icon.cross.multi-account' }}
          />
        </List.Item>
        <List.Item>
          {factsOf(appliance, today).map(([title, value]) => (
            <Item.Inline key={title} title={translate(title)} feedback={value} />
          ))}
        </List.Item>
        {!isShared && (
          <>
            <List.Item>
              <Item.Semantic
                {...rowTo('APPLIANCE_DASHBOARD.NAME', 'icon.common.edit', 'ApplianceName')}
                description={name}
                testID="rename"
              />
              <Item.Semantic
                {...rowTo('PURCHASE_DATE.PAGE_TITLE', 'icon.cross.calendar', 'MyReceiptsEditDate', {
                  macAddress,
                  purchaseDate,
                })}
                description={
                  dateText(dayOf(purchaseDate), { dateStyle: 'long' }) || translate('APPLIANCE_SETTINGS.NO_DATE')
                }
                testID="purchase-date"
              />
              <Item.Semantic
                {...rowTo('APPLIANCE_SETTINGS.WALLET', 'icon.common.wallet', 'VirtualWallet', { macAddress })}
              />
              <Item.Semantic
                isVisible={reach !== 'CONTENTS_ONLY' && !isInverter(appliance.applianceTypeName)}
                {...rowTo('APPLIANCE_SETTINGS.CHANGE_WIFI', 'icon.cross.signal-high', Screen.ChangeWifiNetwork, {
                  macAddress,
                })}
              />
            </List.Item>
            <Item.Action
              title={translate('APPLIANCE_DASHBOARD.REMOVE')}
              iconMonochromeName="icon.cross.delete"
              variant="destructive"
              onPress={() => NavigationService.navigate('ApplianceUnpairing')}
            />
          </>
        )}
      </Box>
    </PageFrame>
  );
}
