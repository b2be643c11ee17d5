/*
 * Shows the activation steps as slides, once the wrapper has loaded the instructions. The steps
 * depend on the enrollment option, and the texts are translated here, because the slide data holds
 * only keys. Finishing the slides continues with the shared step after the pairing gesture.
 */
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { WakeUpSlides } from '@/services/model/records/WakeUpSlides';
import { Slides } from '../components/Slides';
import { EnrollOption } from '../model/enrollmentEnums';
import { activationAsset, getHeader, getSlidesContent } from '../model/slides';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { useAfterGesture } from './useAfterGesture';
import { WithWakeUpSlides } from './WithWakeUpSlides';

function Activation({ data }: { data: WakeUpSlides }) {
  const { option } = useKuvRoute<'ActivateAppliance'>().params;
  const enrollOption = useAppSelector(selectors.getEnrollOption);
  const underNorms = useAppSelector(selectors.enrollUnderNorms);
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const afterGesture = useAfterGesture();

  // An option given by the route takes precedence over the one in the store. If it has no slides,
  // those of `opt4` are shown instead.
  const own = getSlidesContent(option ?? enrollOption, assets, data);
  const steps = own.length > 0 ? own : getSlidesContent(EnrollOption.opt4, assets, data);
  // The slides share one title and subtitle, and a step's own description becomes the note. A step
  // without an image gets a packaged picture by position, so the third one uses
  // `activationAsset(2)`.
  const slides = steps.map(({ description = '', image, ...step }, index) => ({
    ...step,
    title: translate(getHeader.title),
    description: translate(getHeader.subtitle),
    note: translate(description),
    picture: image ?? packagedAddress(activationAsset(index)),
  }));
  return (
    <Slides slides={slides} {...afterGesture}>
      {underNorms && <InfoBox.Standalone description={translate('ENROLLMENT_COMMON.UNDER_NORMS')} />}
    </Slides>
  );
}

export const ActivateApplianceScreen = () => (
  <WithWakeUpSlides>{(data) => <Activation data={data} />}</WithWakeUpSlides>
);
