/*
 * Draws one step of a hint, either as a video to be opened or as a card of texts and a picture.
 * Which of the two depends on the step's link and on `isHowTo`, which the row sets from its layout
 * and place.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { IconChar } from '@/_shared/kuv-ui/components/visuals/IconChar';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { HintStep } from '@/services/model/records/Hint';
import { VideoThumbnail } from './VideoThumbnail';

/** A how-to step plays no video, and marks its warning with a sign. */
export function StepCard({ step, isHowTo = false }: { step: HintStep; isHowTo?: boolean }) {
  const { title, imagePath, warningText, description, linkVideo } = step;
  // The video replaces the whole card: the step's title, warning and description aren't drawn. A
  // how-to step with a link goes on to the card below.
  if (linkVideo && !isHowTo) return <VideoThumbnail videoLink={linkVideo} imageUrl={imagePath} />;
  // Each part is drawn only if the step has it. The `!!` turns an empty string into false, which
  // keeps it from being rendered as a bare string outside a text.
  return (
    <Box gap={8} padding={12} backgroundColorKey="kuv_sem_color_surface_low" borderRadiusKey="kuv_sem_border_radius_lg">
      {!!title && <Typography variant="body_md_bold">{translate(title)}</Typography>}
      {!!imagePath && (
        <Picture
          source={contentPicture('hint', imagePath)}
          resizeMode="contain"
          height={160}
          backgroundColorKey={undefined}
        />
      )}
      {!!warningText && (
        <Box
          flexDirection="row"
          alignItems="center"
          gap={8}
          padding={12}
          borderRadius={8}
          backgroundColorKey="kuv_sem_color_state_errorContainer"
        >
          {isHowTo && <IconChar iconName="exclamation-circle" style={{ fontSize: 24 }} />}
          <Typography variant="body_sm_bold" style={{ flex: 1 }}>
            {translate(warningText)}
          </Typography>
        </Box>
      )}
      {!!description && <Typography variant="body_md_regular">{translate(description)}</Typography>}
    </Box>
  );
}
