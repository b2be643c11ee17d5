import { useEffect, useRef, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';
import { useAppSelector } from '@/app/core/hooks';
import { isTransitional } from '@/appliances/model/phases/laundryPhases';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { getCommandProblemOf, getStatusOf } = appliancesSlice.selectors;

/** What becomes of a command is told at the top, and who has sent it may be far below. So is a program that begins. */
export function useScrollToNews(macAddress: string, runningProgram?: string) {
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const isUnderWay = useAppSelector((state) => isTransitional(getStatusOf(state, macAddress)));
  const problem = useAppSelector((state) => getCommandProblemOf(state, macAddress));
  useEffect(() => {
    if (isUnderWay || problem || runningProgram) scrollView.current?.scrollTo({ y: 0 });
  }, [isUnderWay, problem, runningProgram]);
  return scrollView;
}
