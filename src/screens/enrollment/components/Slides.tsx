import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { CurrentStepIndicator } from '@/_shared/kuv-ui/components/search/CurrentStepIndicator';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { EnrollmentPage } from './EnrollmentPage';
import { button } from './pageTexts';
import { useCountdown } from './useCountdown';

export interface Slide {
  title?: string;
  description?: string;
  /** Below the picture. */
  note?: string;
  picture?: string;
  /** A text key. */
  button: string;
  /** How long the button is disabled, as the appliance needs the time before the next step: in seconds or milliseconds. */
  delay?: number;
}

interface SlidesProps {
  slides: readonly Slide[];
  onDone: () => void;
  isLoading?: boolean;
  children?: ReactNode;
}

interface SlidePageProps extends Omit<SlidesProps, 'slides'> {
  slide: Slide;
}

const LONGEST_WAIT = 30;

/** The content service doesn't tell its unit, and nobody would wait for 1000 seconds. */
const secondsOf = (delay: number) => Math.min(Math.ceil(delay >= 1000 ? delay / 1000 : delay), LONGEST_WAIT);

function SlidePage({ slide, onDone, isLoading, children }: SlidePageProps) {
  const { timeLeft, start } = useCountdown(secondsOf(slide.delay ?? 0));
  const begin = useEffectEvent(start);
  useEffect(() => begin(), []);
  const waiting = timeLeft > 0 && {
    label: translate('ENROLLMENT_COMMON.SLIDES.WAIT', { seconds: timeLeft }),
    isDisabled: true,
    disabledReason: translate('ENROLLMENT_COMMON.SLIDES.WAIT_REASON'),
  };
  return (
    <EnrollmentPage
      title={slide.title}
      description={slide.description}
      stage="prepare"
      primary={{ ...button(slide.button, onDone), isLoading, testID: 'next-slide', ...waiting }}
    >
      <Picture source={contentPicture('tutorial', slide.picture)} width="100%" height={210} borderRadius={33} />
      {!!slide.note && (
        <Typography variant="body_md_regular" textAlign="center">
          {slide.note}
        </Typography>
      )}
      {children}
    </EnrollmentPage>
  );
}

/** Instructions, one step at a time. The way back is the page's own, so that the button stays where it is. */
export function Slides({ slides, onDone, isLoading, children }: SlidesProps) {
  const [index, setIndex] = useState(0);
  /** How many slides have been waited for: going back doesn't begin their waits anew. */
  const [done, setDone] = useState(0);
  useStepBack(index, () => setIndex(index - 1));
  const slide = slides[index];
  if (!slide) return null;
  const goOn = () => {
    setDone(Math.max(done, index + 1));
    setIndex(index + 1);
  };
  return (
    <SlidePage
      key={index}
      slide={index < done ? { ...slide, delay: 0 } : slide}
      isLoading={isLoading}
      onDone={index === slides.length - 1 ? onDone : goOn}
    >
      {slides.length > 1 && <CurrentStepIndicator stepsNumber={slides.length} currentStepIndex={index} />}
      {children}
    </SlidePage>
  );
}
