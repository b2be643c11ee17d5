/*
 * Renders two tabs, one listing the units and one listing the groups with tips below. The selected
 * tab isn't component state but the route parameter `tabView`, an index into `HUB_TABS`. Selecting
 * a tab writes that parameter, and the next render derives the tab from it, so other screens can
 * open a certain tab by passing its index.
 */
import { StyleSheet } from 'react-native';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { StaleWhileOffline } from '../../../../../components/StaleWhileOffline';
import { AcTutorialsType } from '../../../tutorials/AcTutorialsType';
import { AcTips } from '../../components/AcTips';
import { AirConditionerGroupsTab, HUB_TABS, isAirConditionersTab, isGroupsTab } from '../model/AirConditionerGroupsTab';
import { useAirConditioners } from '../useAirConditioners';
import { useGroupToast } from '../useGroupToast';
import { AirConditionerGroupBody } from './AirConditionerGroupBody';
import { AirConditionerSingleList } from './AirConditionerSingleList';
import { getOnSingleAcPress } from './getOnSingleAcPress';

/** The home's air conditioners, and the groups for controlling several together. */
export function AirConditionerHub() {
  const dispatch = useAppDispatch();
  const { tabView = 0, groupName } = useKuvRoute<'AirConditionerHub'>().params;
  const units = useAirConditioners();
  // The group name is an optional route parameter, for instance that of a group that was just
  // deleted.
  useGroupToast(groupName);

  // An index without a tab falls back to the units: with two tabs, a `tabView` of 5 yields
  // undefined and so `AIR_CONDITIONER`.
  const tab = HUB_TABS[tabView] ?? AirConditionerGroupsTab.AIR_CONDITIONER;
  // Just the selected tab's content is mounted, so the group list starts its reading when its tab
  // is opened. Group creation is opened without `isFromDashboard` here, unlike on the page inside
  // a group's dashboard.
  return (
    <PageFrame title={translate('AC.DASHBOARD.HOME_GROUP_TITLE')}>
      <TabBar
        tabs={HUB_TABS.map((id) => ({ id, label: translate(`AC.GROUP_DASHBOARD.TAB_${id}`).toLocaleUpperCase() }))}
        selected={tab}
        onSelect={(id) => NavigationService.setParams<'AirConditionerHub'>({ tabView: HUB_TABS.indexOf(id) })}
        markStyle={styles.mark}
      />
      <StaleWhileOffline />
      {isAirConditionersTab(tab) && (
        <AirConditionerSingleList
          airConditioners={units}
          onPressAc={(macAddress) => dispatch(getOnSingleAcPress(macAddress))}
        />
      )}
      {isGroupsTab(tab) && (
        <>
          <AirConditionerGroupBody
            onPressButtonAdd={() => NavigationService.navigate(Screen.AirConditionerGroupCreation)}
          />
          <AcTips type={AcTutorialsType.MANAGEMENT} />
        </>
      )}
    </PageFrame>
  );
}

const styles = StyleSheet.create({ mark: { height: 4 } });
