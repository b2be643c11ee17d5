import type { ReactNode } from 'react';
import { useEffect, useEffectEvent, useState } from 'react';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { WakeUpSlides } from '@/services/model/records/WakeUpSlides';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';

/** Requests the appliance's instructions, and shows a loading or error page until they are available. */
export function WithWakeUpSlides({ children }: { children: (slides: WakeUpSlides) => ReactNode }) {
  const dispatch = useAppDispatch();
  const slides = useAppSelector(selectors.getWakeUpSlides);
  const isChangeWifiFlow = useAppSelector(selectors.isChangeWifiOnly);
  const isQuick = useAppSelector(selectors.isNewEnrollmentFlow);
  // Slides that are already in the store are ignored, as they may be for another appliance.
  const [earlier] = useState(slides);

  const ask = () =>
    void dispatch(
      actions.handleApplianceWakeUpSlides({
        easy_enrollment: isQuick,
        standard_enrollment: !isQuick,
        isChangeWifiFlow,
      }),
    );
  const askFirst = useEffectEvent(ask);
  useEffect(() => askFirst(), []);

  if (slides === 'failed') return <PageFrame status="failed" onRetry={ask} />;
  if (!slides || slides === earlier) return <PageFrame status="loading" skeleton={<SkeletonBlock height={280} />} />;
  return children(slides);
}
