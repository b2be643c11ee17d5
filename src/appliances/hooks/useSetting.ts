import { nanoid } from '@reduxjs/toolkit';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { CommandDetails } from '../model/CommandOrder';
import type { ParameterName } from '../model/ParameterName';
import { appliancesSlice } from '../state/appliancesSlice';
import { useMacAddress } from './useMacAddress';
import { useParameter } from './useParameter';

const { actions, selectors } = appliancesSlice;

export interface Setting {
  /** The wish while it waits, else what the appliance reports. */
  value: string | undefined;
  state: SettingState | undefined;
  /** Sends the value after a short pause, also when the page is left. `details` add to its command. */
  choose: (value: string | number, details?: CommandDetails) => void;
}

/** A setting of the open appliance, or of the one that is named. All controls of one setting show the same. */
export function useSetting(name: ParameterName, named?: string): Setting {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress(named);
  const reported = useParameter(name, macAddress);
  const wish = useAppSelector((state) => selectors.getWishOf(state, macAddress, name));

  const choose: Setting['choose'] = (value, details) =>
    void dispatch(actions.chooseSetting({ id: nanoid(), macAddress, name, value: String(value), details }));

  if (!wish || wish.value === reported) return { value: reported, state: undefined, choose };
  if (wish.stage === 'failed') return { value: reported, state: 'failed', choose };
  return { value: wish.value, state: 'waiting', choose };
}
