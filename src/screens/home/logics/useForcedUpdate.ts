import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { rootConfig } from '@/app/core/rootConfig';
import { useWhen } from '@/app/core/useWhen';
import { isAppVersionOlder } from '@/app/frame/utils/model/isAppVersionOlder';
import { configSlice } from '@/services/configuration/state/configSlice';

const { getIsUserUpdateForced, getMinVersionApp } = configSlice.selectors;

/** Blocks an app version that the cloud no longer supports. It resets the navigation, so there is no way back. */
export function useForcedUpdate() {
  const isOutdated = useAppSelector(
    (state) =>
      getIsUserUpdateForced(state) && isAppVersionOlder(rootConfig.appVersion, getMinVersionApp(state) ?? undefined),
  );
  useWhen(isOutdated, () => NavigationService.resetStart('OutDatedAppBlockScren'));
}
