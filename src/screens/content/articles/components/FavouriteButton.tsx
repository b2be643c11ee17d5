import { useEffect, useEffectEvent, useState } from 'react';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { blogSlice } from '../state/blogSlice';

const { actions, selectors } = blogSlice;

interface FavouriteButtonProps {
  id: string;
  /** The list has already requested the favourites, so the button doesn't. */
  isInList?: boolean;
}

/** Adds an article to the favourites or removes it. Updates optimistically, and reverts if the request fails. */
export function FavouriteButton({ id, isInList = false }: FavouriteButtonProps) {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const outsideDemo = useOutsideDemo();
  const kept = useAppSelector(selectors.getFavoriteBlogArticles);
  const isKept = kept.includes(id);
  const change = useAppSelector((state) => selectors.getProgress(state, 'favourite'));
  const hasFailed = change === 'failed';
  const [wish, setWish] = useState<boolean>();
  const [seen, setSeen] = useState(kept);
  // A new list counts for more than an earlier wish, as the article may have been changed on its own page. One that comes
  // during a change may be older than that.
  if (kept !== seen) {
    setSeen(kept);
    if (change !== 'loading') setWish(undefined);
  }
  const isRefused = hasFailed && wish !== undefined;
  const isFavorite = hasFailed ? isKept : (wish ?? isKept);

  useEffect(() => {
    if (!isInList) dispatch(actions.fetchFavoriteBlogArticles());
  }, [dispatch, isInList]);

  const tellRefusal = useEffectEvent(() =>
    toastMessageV2(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG, {
      text: translate('BLOG.FAVOURITE_FAILED'),
      isVisible: true,
    }),
  );
  useEffect(() => {
    if (isRefused) tellRefusal();
  }, [isRefused]);

  function toggle() {
    dispatch((isFavorite ? actions.removeFavoriteBlogArticle : actions.saveFavoriteBlogArticle)({ id }));
    setWish(!isFavorite);
  }
  return (
    <IconButton
      iconMonochromeName={isFavorite ? 'icon.common.favorite-fill' : 'icon.common.favorite-outline'}
      accessibilityLabel={translate(isFavorite ? 'BLOG.REMOVE_FAVOURITE' : 'BLOG.ADD_FAVOURITE')}
      testID="favourite-article"
      onPress={() => outsideDemo(toggle)}
    />
  );
}
