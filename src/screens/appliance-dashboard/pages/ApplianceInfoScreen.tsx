/*
 * Shows whether the active appliance can be reached, the facts known about it, and the ways to
 * rename or remove it. The reach selects the texts and the icon at the top, and the ownership
 * decides about the actions at the bottom. Someone with whom the appliance is shared sees a notice
 * instead of those actions.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { momentText } from '@/app/core/dates';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { RemoveAppliance } from '../components/RemoveAppliance';
import { useReach } from '../components/useReach';
import { factsOf, lastHeardOf } from '../model/factsOf';

/** What an appliance is and whether it can be reached; its name, and the way to part with it. */
export function ApplianceInfoScreen() {
  const appliance = useAppSelector(appliancesSlice.selectors.getActiveAppliance);
  // Undefined while there is no user information, which affects `isShared` below.
  const identity = useAppSelector((state) => authSlice.selectors.userInfoData(state)?.cognitoIdentityId);
  const reach = useReach();
  // Comes after the hooks, which must run on every render, also when no appliance is active.
  if (!appliance) return null;

  // `PK` names the owner as `user#` and the identity. For the identity `abc`, `user#abc` is the
  // user's own appliance and `user#xyz` a shared one. If either side is missing, the appliance
  // counts as the user's own, so the notice needs both values to appear.
  const isShared = !!identity && !!appliance.PK && appliance.PK !== `user#${identity}`;
  // The time matters only for an appliance that is offline. In the other cases the empty text
  // makes the item leave out its feedback line.
  const heard = reach === 'OFFLINE' ? momentText(lastHeardOf(appliance)) : '';
  // `reach` becomes part of the text keys: `OFFLINE` gives `OFFLINE_TITLE` and
  // `OFFLINE_DESCRIPTION`. Each value that `useReach` can return therefore needs both texts. Only
  // `REACHABLE` gets the check icon.
  return (
    <PageFrame title={translate('APPLIANCE_DASHBOARD.ABOUT')} subtitle={getApplianceLabel(appliance)}>
      <List.Item>
        <Item.Info
          title={translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`)}
          description={translate(`APPLIANCE_DASHBOARD.${reach}_DESCRIPTION`)}
          feedback={heard ? { label: translate('APPLIANCE_DASHBOARD.LAST_HEARD', { time: heard }) } : undefined}
          leadingIcon={{ iconMonochromeName: reach === 'REACHABLE' ? 'icon.cross.check' : 'icon.cross.info' }}
          testID="reach"
        />
      </List.Item>
      <PageSection>
        <List.Item>
          {factsOf(appliance).map(([title, value]) => (
            <Item.Inline key={title} title={translate(title)} feedback={value} />
          ))}
        </List.Item>
      </PageSection>
      <PageSection>
        <Item.Semantic
          isVisible={!isShared}
          title={translate('APPLIANCE_DASHBOARD.NAME')}
          description={getApplianceLabel(appliance)}
          interactionType="navigation"
          leadingIcon={{ iconMonochromeName: 'icon.common.edit' }}
          onPress={() => NavigationService.navigate('ApplianceName')}
          testID="rename"
        />
        {isShared ? (
          <List.Item>
            <Item.Info
              title={translate('APPLIANCE_DASHBOARD.SHARED_TITLE')}
              description={translate('APPLIANCE_DASHBOARD.SHARED_DESCRIPTION')}
              leadingIcon={{ iconMonochromeName: 'icon.cross.multi-account' }}
            />
          </List.Item>
        ) : (
          <RemoveAppliance appliance={appliance} />
        )}
      </PageSection>
    </PageFrame>
  );
}
