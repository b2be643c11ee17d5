import { StyleSheet } from 'react-native';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { Appliance } from '@/appliances/model/Appliance';
import { openAppliance } from '@/screens/content/tutorials/openAppliance';
import { AppliancesGrid } from '@/screens/home/cards/AppliancesGrid';
import { StaleWhileOffline } from '../../../../../components/StaleWhileOffline';
import { AcTutorialsType } from '../../../tutorials/AcTutorialsType';
import { AcTips } from '../../components/AcTips';
import { AirConditionerGroupsTab, HUB_TABS, isAirConditionersTab, isGroupsTab } from '../model/AirConditionerGroupsTab';
import { useAirConditioners } from '../useAirConditioners';
import { useGroupToast } from '../useGroupToast';
import { AirConditionerGroupBody } from './AirConditionerGroupBody';
import { CountLine } from './CountLine';

interface AirConditionerSingleListProps {
  airConditioners: readonly Appliance[];
  onPressAc: (macAddress: string) => void;
}

const AirConditionerSingleList = ({ airConditioners, onPressAc }: AirConditionerSingleListProps) => (
  <PageSection>
    <CountLine text={translate('AC.GROUP_DASHBOARD.CONDITIONERS_QUANTITY', { count: airConditioners.length })} />
    <AppliancesGrid appliances={airConditioners} onItemPress={({ macAddress }) => onPressAc(String(macAddress))} />
  </PageSection>
);

/**
 * Opens a unit's dashboard; the walkthrough comes first if it's the first unit of its kind. If that fails, the
 * dashboard opens directly.
 */
const getOnSingleAcPress =
  (macAddress: string): AppThunk =>
  (dispatch) =>
    void dispatch(openAppliance(macAddress)).catch((error: unknown) => {
      logger.warn(`Error in getOnSingleAcPress for appliance ${macAddress}: `, error);
      NavigationService.navigate(Screen.ApplianceDashboardWithTab, { macAddress });
    });

/** The home's air conditioners, and the groups for controlling several together. */
export function AirConditionerHub() {
  const dispatch = useAppDispatch();
  const { tabView = 0, groupName } = useKuvRoute<'AirConditionerHub'>().params;
  const units = useAirConditioners();
  useGroupToast(groupName);

  const tab = HUB_TABS[tabView] ?? AirConditionerGroupsTab.AIR_CONDITIONER;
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
