import { useAppDispatch } from '@/app/core/hooks';
import { goHome } from '@/app/frame/navigation/goHome';
import { enrollmentActions as actions } from '../../state/enrollmentSlice';
import { openInstead } from '../../steps';

/** The navigation from an error page. Both kinds of retry keep the entered data. */
export function useWaysOn() {
  const dispatch = useAppDispatch();

  function pairAgain() {
    dispatch(actions.setRequiredCredentialsFlow(true));
    openInstead({ screen: 'RebootApplianceSupplyView' });
  }
  return { retry: () => void dispatch(actions.retryEnrollment()), pairAgain, home: goHome };
}
