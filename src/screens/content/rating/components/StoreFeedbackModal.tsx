/*
 * Mounts the rating invitation while the store asks for it, and turns its end into a
 * `closeStoreFeedback` action. The card's module is imported on demand through `lazyPart`.
 */
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { authSlice } from '@/account/state/authSlice';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { storeFeedbackSlice } from '../state/storeFeedbackSlice';

const { actions, selectors } = storeFeedbackSlice;
const RatingInvitation = lazyPart(
  'RatingInvitation',
  async () => (await import('./RatingInvitation')).RatingInvitation,
);

export function StoreFeedbackModal() {
  const dispatch = useAppDispatch();
  const visible = useAppSelector(selectors.visible);
  const appIsLogged = useAppSelector(authSlice.selectors.isLoggedIn);
  const name = useAppSelector((state) => authSlice.selectors.userInfoData(state)?.fullName);
  // Only undefined blocks the name: missing user data hides the invitation, while an empty name
  // still shows it.
  if (!visible || !appIsLogged || name === undefined) return null;
  return (
    <RatingInvitation name={name} closeStoreFeedback={(feedback) => dispatch(actions.closeStoreFeedback(feedback))} />
  );
}
