import { useLayoutEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';
import { supportSlice } from '@/screens/support/state/supportSlice';
import { enrollmentSelectors } from '../../state/enrollmentSlice';

const { actions, selectors } = supportSlice;

/** The cloud's guide for a type of problem. The store is cleared first, as it may have the guide for another type. */
export function useHelpTutorial(type: GuideHelpType | undefined, applianceType: string | undefined) {
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    dispatch(actions.storeHelpTutorial(undefined));
    if (type) dispatch(actions.retrieveHelpTutorial({ type, applianceType }));
  }, [dispatch, type, applianceType]);
  return {
    tutorial: useAppSelector(selectors.getHelpTutorial),
    isLoading: useAppSelector(enrollmentSelectors.getEnrollmentLoader),
    reload: () => void dispatch(actions.retrieveHelpTutorial({ type, applianceType })),
  };
}
