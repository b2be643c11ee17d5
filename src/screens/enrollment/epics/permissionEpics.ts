/*
 * Checks the location permission, opens the page that fits the answer and then stores that answer.
 * The caller names the pages in the payload, and the store gets the result whichever way it went.
 */
import { concatMap, map, of } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { Permission } from '@/platform/permissions/types';
import { utilsSlice } from '@/services/state/utilsSlice';
import { enrollmentActions as actions } from '../state/enrollmentSlice';

/** Whether the permission is granted. Requests it if possible, and waits for the answer without a timeout. */
function isAllowed$(permission: Permission) {
  const service = PermissionsService.getInstance();
  // A permission that can't be asked for is only looked up. Both ways end in a boolean, and any
  // status other than 'granted' counts as a refusal.
  return untilSessionEnds(
    service.mayBeAsked(permission).pipe(
      concatMap((mayBeAsked) => (mayBeAsked ? service.requestPatiently(permission) : service.checkOnly(permission))),
      map((status) => status === 'granted'),
    ),
  );
}

export const permissionEpics = [
  defineEpic('enrollGpsCheck', actions.enrollGpsCheck, 'latest', ({ payload }) =>
    isAllowed$(Permission.location).pipe(
      concatMap((isAllowed) => {
        const { grantedRoute, deniedRoute, paramNavigation, replaceGrantedRoute } = payload;
        // Replacing takes the current page out of the history. That choice only concerns the
        // granted route, and without a `deniedRoute` a refusal leaves the person on the same page.
        if (isAllowed) NavigationService[replaceGrantedRoute ? 'replace' : 'navigate'](grantedRoute, paramNavigation);
        else if (deniedRoute) NavigationService.navigate(deniedRoute);
        return of(utilsSlice.actions.setFineLocationPermission(isAllowed));
      }),
    ),
  ),
];
