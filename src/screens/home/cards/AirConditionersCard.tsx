import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { analyticsSlice } from '@/app/frame/analytics/state/analyticsSlice';
import { GroupCard } from './GroupCard';
import { useAddressesOf } from './useAddressesOf';

/** All air conditioners of the home. It leads to each of them, and to their groups. */
export function AirConditionersCard() {
  const dispatch = useAppDispatch();
  const open = () => {
    dispatch(analyticsSlice.actions.setAcGroupScreen(true));
    NavigationService.navigate(Screen.AirConditionerHub);
  };
  return (
    <GroupCard
      name={translate('AC.DASHBOARD.HOME_GROUP_TITLE')}
      members={useAddressesOf('AC')}
      onPress={open}
      testID="air-conditioners"
    />
  );
}
