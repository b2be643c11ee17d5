/*
 * Shows how much of a pet's photo has been sent, as the store reports it.
 */
import { ProgressBar } from '@/_shared/design-system/components/progress/ProgressBar';
import { ProgressBarState } from '@/_shared/design-system/model/ProgressBarState';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { petsSlice } from '../state/petsSlice';

const { IN_PROGRESS_DETERMINATE, IN_PROGRESS_INDETERMINATE } = ProgressBarState;

/** The progress of a photo's upload. */
export function PhotoProgress() {
  // A fraction, or undefined while no amount is known. 0.25 fills the bar to 25, and undefined
  // gives the indeterminate bar instead of an empty one.
  const progress = useAppSelector(petsSlice.selectors.getPhotoProgress);
  return (
    <ProgressBar
      state={progress === undefined ? IN_PROGRESS_INDETERMINATE : IN_PROGRESS_DETERMINATE}
      progress={(progress ?? 0) * 100}
      accessibilityLabel={translate('PET.PROFILE.SENDING_PHOTO')}
    />
  );
}
