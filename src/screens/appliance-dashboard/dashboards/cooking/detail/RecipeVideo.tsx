/*
 * Switches between a preview card and the player with one local flag. Pressing the card sets it; a
 * failure of the player clears it and shows a message, so the person is back at the card and can
 * try again.
 */
import { useState } from 'react';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import { Video } from '@/platform/video/Video';
import type { Recipe } from '@/services/model/records/Recipe';
import { VideoCardSection } from './VideoCardSection';

/** A recipe's video. It replaces its preview card when that is pressed. */
export function RecipeVideo({ recipe: { video, image, title } }: { recipe: Recipe }) {
  const [isPlaying, setIsPlaying] = useState(false);
  const { toastMessageV2 } = useNotification();
  // This return has to stay below the hooks, as React needs them in the same order at each render.
  if (!video) return null;

  function tellFailure() {
    // This removes the player, so the card is back when the message shows.
    setIsPlaying(false);
    toastMessageV2('', { text: translate('RECIPE_PAGE.VIDEO.FAILED') });
  }

  return isPlaying ? (
    <CardFrame borderRadiusKey="kuv_sem_border_radius_lg">
      <Video address={video} title={translate(title)} playsAtOnce onFailure={tellFailure} />
    </CardFrame>
  ) : (
    <VideoCardSection
      title="RECIPE_PAGE.VIDEO.TITLE"
      description="RECIPE_PAGE.VIDEO.DESCRIPTION"
      image={image}
      onPress={() => setIsPlaying(true)}
    />
  );
}
