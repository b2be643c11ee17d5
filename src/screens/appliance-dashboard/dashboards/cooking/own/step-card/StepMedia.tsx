import { useState } from 'react';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { Video } from '@/platform/video/Video';

export interface StepMediaProps {
  video?: string | null;
  image?: string | null;
}

/** A step's video, or its picture if there is no video or it can't be played. */
export function StepMedia({ video, image }: StepMediaProps) {
  const [failed, setFailed] = useState<string>();
  if (video && video !== failed)
    return <Video address={video} title={translate('OWN_RECIPES.STEP_VIDEO')} onFailure={() => setFailed(video)} />;
  return image ? <Picture source={contentPicture('recipe', image)} height={180} /> : null;
}
