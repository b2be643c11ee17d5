/*
 * Requests a single wine by the id from the route and shows a page frame with the state of that
 * request.
 */
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { wineCellarSlice } from '../state/wineCellarSlice';

const { actions, selectors } = wineCellarSlice;

/** A loading page, which is replaced by the wine's page after the response. */
export function SingleBottleViewScreen() {
  const { id } = useKuvRoute<'SingleBottleView'>().params;
  const dispatch = useAppDispatch();
  // `isThere` is constantly false, as this page has no content of its own to show, even after the
  // wine has been loaded.
  const page = useAsked({
    isThere: false,
    isLoading: useAppSelector(selectors.getSingleBottleLoading),
    ask: () => dispatch(actions.retrieveSingleBottle(id)),
  });
  return <PageFrame {...page} />;
}
