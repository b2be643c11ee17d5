import type { ReactNode } from 'react';
import { useEffect, useEffectEvent, useState } from 'react';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { WakeUpSlides } from '@/services/model/records/WakeUpSlides';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';

/** Asks for the appliance's own instructions, and stands in for them until they are there. */
export function WithWakeUpSlides({ children }: { children: (slides: WakeUpSlides) => ReactNode }) {
  const dispatch = useAppDispatch();
  const slides = useAppSelector(selectors.getWakeUpSlides);
  const isChangeWifiFlow = useAppSelector(selectors.isChangeWifiOnly);
  const isQuick = useAppSelector(selectors.isNewEnrollmentFlow);
  // What lies in the store from before may be another appliance's.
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
