/*
 * Shows the wake-up slides for the appliance's series, once the wrapper has loaded them. Where the
 * last slide leads depends on the route: normally to the shared step after the gesture, but to the
 * connecting step if the enrollment is done on the appliance.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { WakeUpSlides } from '@/services/model/records/WakeUpSlides';
import { Slides } from '../components/Slides';
import { useOnFocus } from '../components/useOnFocus';
import { SelectedEnrollmentMode } from '../model/enrollmentEnums';
import { mappedHeaderSlides, wakeUpSlidesOf } from '../model/slides';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { connectingStep, open } from '../steps';
import { mappedContentSlides } from './mappedContentSlides';
import { useAfterGesture } from './useAfterGesture';
import { WithWakeUpSlides } from './WithWakeUpSlides';

function WakeUp({ data }: { data: WakeUpSlides }) {
  const { isEnrollmentOnAppliance } = useKuvRoute<'ApplianceWakeUp'>().params;
  const { seriesVersion, serialNumber } = useAppSelector(selectors.getApplianceData);
  const afterGesture = useAfterGesture();
  // Called only for its side effect: without slides for this series, it replaces this page with
  // the one about missing instructions. The returned slides aren't used here.
  useOnFocus(() => void mappedContentSlides(data, seriesVersion, serialNumber));

  const { title, subtitle } = mappedHeaderSlides(data);
  const slides = wakeUpSlidesOf(data, seriesVersion).map(({ stepTitle, stepDesc, description, image, ...slide }) => ({
    ...slide,
    title: stepTitle ?? title,
    description: stepDesc ?? subtitle,
    note: description,
    picture: image.uri,
  }));
  const wait = () => open(connectingStep(SelectedEnrollmentMode.ON_APPLIANCE));
  // `onDone` has to come after `afterGesture` to override the one in there. If the flag isn't set,
  // the last spread adds nothing.
  return <Slides slides={slides} {...afterGesture} {...(isEnrollmentOnAppliance && { onDone: wait })} />;
}

export const ApplianceWakeUpScreen = () => <WithWakeUpSlides>{(data) => <WakeUp data={data} />}</WithWakeUpSlides>;
