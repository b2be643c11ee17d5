/*
 * Shows the coloured light's switch as a row of the dashboard, with the state written in brackets
 * after the title.
 */
import { translate } from '@/app/core/translate';
import { LightsOff, LightsOn50 } from '@/generated/icons/kitchen';
import { HoodControlCardRow, type HoodControlCardRowProps } from '../dashboard/HoodControlCardRow';

/**
 * Unlike in the white light's row, `isArrowPresent` is left to the caller.
 */
interface Props extends Omit<HoodControlCardRowProps, 'icon' | 'title' | 'value' | 'onChange'> {
  switchValue: boolean;
  /**
   * Gets a function that inverts the previous state, not the new state itself.
   */
  onSwitchChange: (next: (wasOn: boolean) => boolean) => void;
}

export function HoodControlRGB({ switchValue, onSwitchChange, ...row }: Props) {
  const status = translate(switchValue ? 'HO.DASHBOARD.RGB_ON' : 'HO.DASHBOARD.RGB_OFF');
  return (
    <HoodControlCardRow
      {...row}
      icon={switchValue ? LightsOn50 : LightsOff}
      title={`${translate('HO.DASHBOARD.RGB_TITLE')} (${status})`}
      value={switchValue}
      onChange={() => onSwitchChange((wasOn) => !wasOn)}
      testID="coloured-light"
    />
  );
}
