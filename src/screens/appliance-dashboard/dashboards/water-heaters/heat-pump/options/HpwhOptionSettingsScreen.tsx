/*
 * Shows two cards for the options of a heat-pump water heater. Boost is switched directly on its
 * card through useSetting, whereas sterilisation only shows its state here and opens its own page,
 * because its values have to be sent together. Both cards take their values from the appliance
 * hooks, so the screen passes them nothing and keeps no state of its own.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { AcBoost, AcSterilize } from '@/generated/icons/waterHeater';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { useOutOfReachReason } from '../../../../components/useOutOfReachReason';
import { valuesOf } from '../../model/heaterPhaseOf';
import { modeOfCode } from '../../model/modes';
import { disabledCards } from '../../model/phase';
import { sterilisationOf, sterilisationText } from '../model/sterilisation';

function BoostCard() {
  // Holds the value, the state of the change and the function that sends a new choice, so the card
  // needs no command of its own.
  const boost = useSetting('boostStatus');
  const outOfReach = useOutOfReachReason();
  const onOffStatus = useParameter('onOffStatus');
  // The reported code is translated to a mode type for the 'HW' appliance type before it is
  // compared.
  const isAway = modeOfCode('HW', useParameter('machMode')) === 'VAC_MODE';
  // A holiday is passed in as a reason to disable the options, next to the on/off status that
  // disabledCards judges itself.
  const { optionsDisabled } = disabledCards({ onOffStatus }, { modeAndOptions: isAway });
  // The holiday text wins if the heater is also switched off. A heater out of reach has its own
  // reason, which comes before both of these.
  const offReason = translate(isAway ? 'HPWH.OPTION_SETTINGS.BOOST_DISABLED' : 'WH.DASHBOARD.SWITCH_ON_FIRST');
  // Reads the bare setting, unlike isBoosting, which is false during a holiday. The toggle can
  // therefore be selected while it is disabled.
  const isOn = boost.value === '1';
  return (
    <Item.Semantic
      title={translate('HPWH.OPTION_SETTINGS.BOOST_OPTION_TITLE')}
      description={translate('HPWH.OPTION_SETTINGS.BOOST_OPTION_DESCR')}
      leadingIcon={{ iconMonochromeName: AcBoost }}
      interactionType="toggle"
      isSelected={isOn}
      state={boost.state}
      isEnabledByChildren={!outOfReach && !optionsDisabled}
      disabledReason={outOfReach ?? offReason}
      onPress={() => boost.choose(isOn ? '0' : '1')}
      testID="boost"
    />
  );
}

function SterilisationCard() {
  // Uses the same conversion as the settings page, so both treat a missing status as off and a
  // missing interval as not chosen.
  const sterilisation = useFromAppliance((heater) => sterilisationOf(valuesOf(heater)));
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
