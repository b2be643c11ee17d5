import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { AcBoost, AcSterilize } from '@/generated/icons/waterHeater';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useSetting } from '@/appliances/hooks/useSetting';
import { useReach } from '../../../../components/useReach';
import { canDrive } from '../../../../model/reach';
import { valuesOf } from '../../model/heaterPhaseOf';
import { modeOfCode } from '../../model/modes';
import { disabledCards } from '../../model/phase';
import { sterilisationOf, sterilisationText } from '../model/sterilisation';

function BoostCard() {
  const boost = useSetting('boostStatus');
  const reach = useReach();
  const { isOff, isAway } = useFromAppliance((heater) => {
    const { machMode, onOffStatus } = heater ? valuesOf(heater) : {};
    const isOnHoliday = modeOfCode('HW', machMode) === 'VAC_MODE';
    return {
      isOff: disabledCards({ onOffStatus }, { modeAndOptions: isOnHoliday }).optionsDisabled,
      isAway: isOnHoliday,
    };
  });
  const isOn = boost.value === '1';
  const offReason = isAway ? 'HPWH.OPTION_SETTINGS.BOOST_DISABLED' : 'WH.DASHBOARD.SWITCH_ON_FIRST';
  return (
    <Item.Semantic
      title={translate('HPWH.OPTION_SETTINGS.BOOST_OPTION_TITLE')}
      description={translate('HPWH.OPTION_SETTINGS.BOOST_OPTION_DESCR')}
      leadingIcon={{ iconMonochromeName: AcBoost }}
      interactionType="toggle"
      isSelected={isOn}
      state={boost.state}
      isEnabledByChildren={canDrive(reach) && !isOff}
      disabledReason={translate(canDrive(reach) ? offReason : `APPLIANCE_DASHBOARD.${reach}_TITLE`)}
      onPress={() => boost.choose(isOn ? '0' : '1')}
      testID="boost"
    />
  );
}

function SterilisationCard() {
  const sterilisation = useFromAppliance((heater) => sterilisationOf(heater ? valuesOf(heater) : {}));
  const isOn = sterilisation.sterilizationStatus === '1';
  return (
    <List.Item>
      <Item.Semantic
        title={translate('HPWH.OPTION_SETTINGS.STERILIZE_OPTION_TITLE')}
        description={translate('HPWH.OPTION_SETTINGS.STERILIZE_OPTION_DESCR')}
        leadingIcon={{ iconMonochromeName: AcSterilize }}
        feedback={{ label: translate(`HPWH.SETTINGS.STERILIZE_${isOn ? 'ON' : 'OFF'}`) }}
        interactionType="navigation"
        onPress={() => NavigationService.navigate(Screen.Sterilize)}
        testID="sterilisation"
      />
      <Item.Info
        isVisible={isOn}
        title={translate('HPWH.OPTION_SETTINGS.FREQUENCIES')}
        description={sterilisationText(sterilisation)}
      />
    </List.Item>
  );
}

/** The options of a heat-pump water heater, apart from its mode. */
export const HpwhOptionSettingsScreen = () => (
  <PageFrame title={translate('WATER_HEATER_MENU.OPTIONS')}>
    <PagePicture name="heater-options" />
    <List.Item>
      <BoostCard />
    </List.Item>
    <SterilisationCard />
  </PageFrame>
);
