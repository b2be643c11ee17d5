/*
 * Chooses between two messages for a home without appliances. If sharing is enabled for the
 * country, it requests the group's data, and the selector then looks there for the user's own
 * request to join. While such a request names an owner, the message says that it is waiting and
 * links to family sharing; otherwise it invites the user to add an appliance.
 */
import { Button } from '@/_shared/design-system/components/button/Button';
import { ownRequest } from '@/account/family/model/familyRows';
import { retrieveMyGroupInfo } from '@/account/family/multiAccountThunks';
import { multiAccountSlice } from '@/account/family/state/multiAccountSlice';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector, useThunkAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { configSlice } from '@/services/configuration/state/configSlice';
import { HomeMessage } from './HomeMessage';

/** The home of somebody without appliances. Those of a family may be on their way. */
export function EmptyHome() {
  const dispatch = useThunkAppDispatch();
  const canShare = useAppSelector(
    (state) => !!configSlice.selectors.getMultiAccountEnabledForThisCountry(state)?.groupExperience,
  );
  // Selects only the name, a string, so other changes to the group's data don't render this again.
  const awaitedOwner = useAppSelector(
    (state) =>
      ownRequest(multiAccountSlice.selectors.getMultiAccountMyGroupInfo(state), authSlice.selectors.userInfoData(state))
        ?.ownerName,
  );
  useWhen(canShare, () => void dispatch(retrieveMyGroupInfo()));

  // Shared by both messages. Beside the button for the request it becomes the less prominent one
  // through the ghost variant.
  const add = {
    label: translate('MY_APPLIANCES.DASHBOARD.ADD_APPLIANCE'),
    onPress: () => NavigationService.navigate('SelectApplianceType'),
  };
  // Also the case while the group's data is still loading, so the message can change once it
  // arrives.
  if (awaitedOwner === undefined) {
    return (
      <HomeMessage illustration="NO_APPLIANCES" title="HUBS.HOME.EMPTY_TITLE" description="HUBS.HOME.EMPTY_DESCRIPTION">
        <Button.Action {...add} />
      </HomeMessage>
    );
  }
  return (
    <HomeMessage
      illustration="MAIL"
      title="MULTI_ACCOUNT.WAITING_TITLE"
      description="MULTI_ACCOUNT.WAITING_DESCRIPTION"
      values={{ name: awaitedOwner }}
    >
      <Button.Action
        label={translate('MULTI_ACCOUNT.SEE_REQUEST')}
        onPress={() => NavigationService.navigate(Screen.FamilySharing)}
        testID="see-request"
      />
      <Button.Action {...add} variant="ghost" />
    </HomeMessage>
  );
}
