import { useEffect, useRef, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';
import { useAppSelector } from '@/app/core/hooks';
import { isTransitional } from '@/appliances/model/phases/laundryPhases';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { getCommandProblemOf, getStatusOf } = appliancesSlice.selectors;

/** Scrolls to the top, where the status is shown, when a command is sent or fails and when a program starts. */
export function useScrollToNews(macAddress: string, runningProgram?: string) {
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const isUnderWay = useAppSelector((state) => isTransitional(getStatusOf(state, macAddress)));
  const problem = useAppSelector((state) => getCommandProblemOf(state, macAddress));
  useEffect(() => {
    if (isUnderWay || problem || runningProgram) scrollView.current?.scrollTo({ y: 0 });
  }, [isUnderWay, problem, runningProgram]);
  return scrollView;
}
