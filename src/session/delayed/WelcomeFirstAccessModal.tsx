/*
 * Shows a full-screen greeting while the account state asks for it and useTurn grants it a turn.
 * The button doesn't hide it directly: it clears the flag in the store, and the next render then
 * returns null.
 */
import { authSlice } from '@/account/state/authSlice';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { FullScreenModal } from '@/notifications/components/FullScreenModal';
import { useTurn } from '@/notifications/useTurn';

/** Greets a person who has just signed up. */
export function WelcomeFirstAccessModal() {
  const isShown = useTurn(useAppSelector(authSlice.selectors.isShowWelcomeModal));
  const dispatch = useAppDispatch();
  if (!isShown) return null;
  return (
    <FullScreenModal
      illustrationName="WELCOME"
      title={translate('APP.WELCOME.TITLE')}
      description={translate('APP.WELCOME.DESCRIPTION')}
      buttonText={translate('APP.WELCOME.START')}
      closeModalPopup={() => dispatch(authSlice.actions.setShowWelcomeModal(false))}
    />
  );
}
