import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useAsked } from '@/screens/home/components/useAsked';
import { wineCellarSlice } from '../state/wineCellarSlice';

const { actions, selectors } = wineCellarSlice;

/** Stands there until the wine has come, whose page then takes its place. */
export function SingleBottleViewScreen() {
  const { id } = useKuvRoute<'SingleBottleView'>().params;
  const dispatch = useAppDispatch();
  const page = useAsked({
    isThere: false,
    isLoading: useAppSelector(selectors.getSingleBottleLoading),
    ask: () => dispatch(actions.retrieveSingleBottle(id)),
  });
  return <PageFrame {...page} />;
}
