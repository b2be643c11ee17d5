/*
 * Lays out a full page with a fixed title, a picture, an explanation and one button, and leaves
 * the action behind the button to the caller.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ProactivePictureName } from '../model/pictures';
import { ProactivePicture } from '../ProactivePicture';
import { Question } from './Question';

/**
 * The description and the button text are shown as they come, so callers pass translated texts,
 * unlike for Question, which takes keys.
 */
interface PositionTrackingProps {
  image: ProactivePictureName;
  description: string;
  textButton: string;
  handleOnPress: () => void;
}

export const PositionTracking = ({ image, description, textButton, handleOnPress }: PositionTrackingProps) => (
  <PageFrame buttons={{ buttonPrimary: { label: textButton, onPress: handleOnPress } }}>
    <Box gap={40}>
      <Question title="ENROLLMENT_COMMON.ALLOW_POSITION_TRACKING.TITLE" />
      <ProactivePicture name={image} maxWidth={328} height={267} />
      <Typography variant="body_md_bold" fontSize={15} textAlign="center">
        {description}
      </Typography>
    </Box>
  </PageFrame>
);
