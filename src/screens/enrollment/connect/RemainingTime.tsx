/*
 * Renders the time left of the running attempt, taken from the store's countdown, as a label with
 * the time in bold.
 */
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { countdownText } from '../model/countdown';
import type { Countdown } from '../model/enrollmentRecords';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';

/**
 * Without a countdown it returns undefined, which React renders as nothing, so the line disappears
 * as soon as the timer is cleared.
 */
export const timerTransform = (left: Countdown | undefined) =>
  left && (
    <Typography variant="body_md_regular" textAlign="center">
      {translate('ENROLLMENT_COMMON.GENERAL.REMAINING_TIME')}{' '}
      <Typography variant="body_md_bold">{countdownText(left)}</Typography>
    </Typography>
  );

/** A separate component, so that a tick doesn't re-render the page. */
export const RemainingTime = () => timerTransform(useAppSelector(selectors.getEnrollmentTimer));
