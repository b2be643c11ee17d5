import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { GroupCard } from './GroupCard';
import { useAddressesOf } from './useAddressesOf';

/** All air conditioners of the home. It leads to each of them, and to their groups. */
export function AirConditionersCard() {
  return (
    <GroupCard
      name={translate('AC.DASHBOARD.HOME_GROUP_TITLE')}
      members={useAddressesOf('AC')}
      onPress={() => NavigationService.navigate(Screen.AirConditionerHub)}
      testID="air-conditioners"
    />
  );
}
