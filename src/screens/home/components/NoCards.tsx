import { useEffect } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { SkeletonFrame } from '@/_shared/design-system/components/layout/SkeletonFrame';
import { ownRequest } from '@/account/family/model/familyRows';
import { retrieveMyGroupInfo } from '@/account/family/multiAccountThunks';
import { multiAccountSlice } from '@/account/family/state/multiAccountSlice';
import { authSlice } from '@/account/state/authSlice';
import { useAppDispatch, useAppSelector, useThunkAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { troubleHint } from '@/services/state/troubleHint';
import { HomeMessage } from './HomeMessage';

/** The home of somebody without appliances. Those of a family may be on their way. */
function EmptyHome() {
  const dispatch = useThunkAppDispatch();
  const canShare = useAppSelector(
    (state) => !!configSlice.selectors.getMultiAccountEnabledForThisCountry(state)?.groupExperience,
  );
  const awaitedOwner = useAppSelector(
    (state) =>
      ownRequest(multiAccountSlice.selectors.getMultiAccountMyGroupInfo(state), authSlice.selectors.userInfoData(state))
        ?.ownerName,
  );
  useEffect(() => {
    if (canShare) void dispatch(retrieveMyGroupInfo());
  }, [dispatch, canShare]);

  const add = {
    label: translate('MY_APPLIANCES.DASHBOARD.ADD_APPLIANCE'),
    onPress: () => NavigationService.navigate('SelectApplianceType'),
  };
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

const rows = [0, 1, 2, 3, 4];

/** The cards' shapes while the first list is on its way. */
const CardSkeletons = () => (
  <Box gap={8}>
    {rows.map((row) => (
      <SkeletonFrame key={row} borderRadiusKey="kuv_sem_border_radius_lg">
        <Box flexDirection="row" alignItems="center" gap={12} height={80} paddingHorizontal={16}>
          <SkeletonBlock width={48} height={48} borderRadius={24} />
          <Box flex={1} gap={10}>
            <SkeletonBlock width={160} height={13} borderRadius={7} />
            <SkeletonBlock width={90} height={13} borderRadius={7} />
          </Box>
          <SkeletonBlock width={24} height={24} borderRadius={12} />
        </Box>
      </SkeletonFrame>
    ))}
  </Box>
);

/** Shown instead of the cards: loading, failed or empty. */
export function NoCards() {
  const dispatch = useAppDispatch();
  const isOffline = useIsOffline();
  const hint = useAppSelector(troubleHint);
  const isLoaded = useAppSelector(appliancesSlice.selectors.isListLoaded);
  // A loader that is `false`, not undefined, means that the request has ended; without a list it has failed.
  const hasFailed = useAppSelector((state) => loadersSlice.selectors.mainSelector(state).retrieveAppliances === false);

  if (isLoaded) return <EmptyHome />;
  if (!hasFailed) return <CardSkeletons />;
  return (
    <HomeMessage
      illustration={isOffline ? 'WIFI_UNAVAILABLE' : 'ERROR'}
      title="HUBS.HOME.FAILED_TITLE"
      description={hint}
    >
      <Button.Action
        label={translate('GLOBALS.GENERAL.TRY_AGAIN')}
        onPress={() => dispatch(appliancesSlice.actions.retrieveAppliances())}
      />
    </HomeMessage>
  );
}
