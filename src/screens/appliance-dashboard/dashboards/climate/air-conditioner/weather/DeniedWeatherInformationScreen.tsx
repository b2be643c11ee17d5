/*
 * Shows an empty page that explains the missing location permission and, where the system settings
 * can be opened, offers a button that leads to them. Meanwhile it listens to the app's state: each
 * return to the foreground leads to a check of the permission, and once that is granted, the GPS
 * check is dispatched with the weather page as its target. Somebody who comes back from the
 * settings therefore needs no further press.
 */
import { useEffect } from 'react';
import { filter, switchMap, Observable } from 'rxjs';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { appState } from '@/platform/app-state/appState';
import { Permission } from '@/platform/permissions/types';
import { systemSettings } from '@/platform/settings/systemSettings';
import { enrollmentActions } from '@/screens/enrollment/state/enrollmentSlice';
import { utilsSlice } from '@/services/state/utilsSlice';

export function DeniedWeatherInformation() {
  const dispatch = useAppDispatch();

  // When the app returns to the foreground, only check the permission. Requesting it would open the system's dialog,
  // which sends the app to the background again: an endless loop.
  useEffect(() => {
    // What appState.subscribe returns serves as the teardown, so unsubscribing below also ends the
    // listening. filter(Boolean) drops the moves to the background, and switchMap abandons a check
    // that is still running when the app comes to the front again.
    const granted = new Observable<boolean>((fronts) => appState.subscribe((isActive) => fronts.next(isActive)))
      .pipe(
        filter(Boolean),
        switchMap(() => PermissionsService.getInstance().checkOnly(Permission.location)),
        filter((status) => status === 'granted'),
      )
      .subscribe(() =>
        dispatch(
          enrollmentActions.enrollGpsCheck({
            deniedRoute: null,
            grantedRoute: Screen.WeatherInformation,
            replaceGrantedRoute: true,
          }),
        ),
      );
    return () => granted.unsubscribe();
  }, [dispatch]);

  return (
    <PageFrame
      title={translate('AC.WEATHER.TITLE')}
      status="empty"
      emptyState={{
        illustrationName: 'GPS_UNAVAILABLE',
        title: translate('AC.WEATHER.PERMISSION_DENIED'),
        description: translate(
          systemSettings.canOpen ? 'AC.WEATHER.PERMISSION_DENIED_EXTRA' : 'PERMISSIONS.REFUSED.IN_BROWSER',
        ),
        button: systemSettings.canOpen
          ? {
              label: translate('GLOBALS.GENERAL.GO_TO_MY_SETTINGS'),
              onPress: () => dispatch(utilsSlice.actions.openSettings()),
            }
          : undefined,
      }}
    />
  );
}
