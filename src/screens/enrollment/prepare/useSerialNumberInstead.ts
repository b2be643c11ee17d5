import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { button } from '../components/pageTexts';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { labelStep, open } from '../steps';

/** Switches from quick pairing to entering the serial number, as long as the appliance isn't identified. */
export function useSerialNumberInstead() {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => !!selectors.serialNumberFromBE(state));
  if (isKnown) return undefined;
  return button('ENROLLMENT_COMMON.SERIAL.INSTEAD', () => {
    dispatch(actions.setPatch3ToPatch2Fallback(true));
    open(labelStep);
  });
}
