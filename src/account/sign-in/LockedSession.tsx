/*
 * Shows a warning with a button while the store says that the session is locked, and nothing
 * otherwise. The button dispatches `findFirstScreen`, and the screen that it resolves to decides
 * whether the app moves on.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { Notice } from '../components/Notice';
import { findFirstScreen } from '../session/findFirstScreen';
import { authSlice } from '../state/authSlice';

/** Repeats the biometric check that has kept a stored session closed. */
export function LockedSession() {
  const dispatch = useAppDispatch();
  if (!useAppSelector(authSlice.selectors.isLocked)) return null;

  async function tryAgain() {
    const { name } = await dispatch(findFirstScreen());
    // With any other screen as the result there is no navigation: the person stays on this page
    // and can press again as long as `isLocked` holds.
    if (name === CoreScreen.MyAppliances) NavigationService.resetStart(name);
  }
  return (
    <Box gap={8}>
      <Notice kind="warning" text={translate('CIAM.SIGN_IN.LOCKED')} />
      <ActionButton
        variant="outlined"
        label={translate('GLOBALS.GENERAL.TRY_AGAIN')}
        onPress={() => void tryAgain()}
        isFullWidth
      />
    </Box>
  );
}
