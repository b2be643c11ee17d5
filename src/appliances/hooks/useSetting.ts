import { nanoid } from '@reduxjs/toolkit';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { CommandDetails } from '../model/CommandOrder';
import { isSameValue } from '../model/isSameValue';
import type { ParameterName } from '../model/ParameterName';
import { appliancesSlice } from '../state/appliancesSlice';
import { useMacAddress } from './useMacAddress';
import { useParameter } from './useParameter';

const { actions, selectors } = appliancesSlice;

export interface Setting {
  /** The chosen value while it isn't confirmed yet, else the reported one. */
  value: string | undefined;
  state: SettingState | undefined;
  /** Sends the value after a short debounce, also when the page is left. `details` are added to its command. */
  choose: (value: string | number, details?: CommandDetails) => void;
}

/** A setting, by default of the open appliance. All controls of the same setting share their state. */
export function useSetting(name: ParameterName, named?: string): Setting {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress(named);
  const reported = useParameter(name, macAddress);
  const wish = useAppSelector((state) => selectors.getWishOf(state, macAddress, name));

  const choose: Setting['choose'] = (value, details) =>
    void dispatch(actions.chooseSetting({ id: nanoid(), macAddress, name, value: String(value), details }));

  if (!wish || isSameValue(wish.value, reported)) return { value: reported, state: undefined, choose };
  if (wish.stage === 'failed') return { value: reported, state: 'failed', choose };
  return { value: wish.value, state: 'waiting', choose };
}
