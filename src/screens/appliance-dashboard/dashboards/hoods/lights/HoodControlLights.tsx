/*
 * Shows the white light's switch as a row of the dashboard. Icon and title follow the state, and
 * the arrow to the temperatures appears only while the light is on.
 */
import { translate } from '@/app/core/translate';
import { LightsOff, LightsOn50 } from '@/generated/icons/kitchen';
import { HoodControlCardRow, type HoodControlCardRowProps } from '../dashboard/HoodControlCardRow';

interface Props extends Omit<HoodControlCardRowProps, 'icon' | 'title' | 'value' | 'onChange' | 'isArrowPresent'> {
  lights: boolean;
  /**
   * Takes a function of the previous state, so toggling doesn't rely on the rendered `lights`.
   */
  setLights: (next: (wasOn: boolean) => boolean) => void;
  lightTemperatureAvailable: boolean;
}

export const HoodControlLights = ({ lights, setLights, lightTemperatureAvailable, ...row }: Props) => (
  <HoodControlCardRow
    {...row}
    icon={lights ? LightsOn50 : LightsOff}
    title={translate(lights ? 'HO.DASHBOARD.LIGHTS_ON_TITLE' : 'HO.DASHBOARD.LIGHTS_OFF_TITLE')}
    value={lights}
    onChange={() => setLights((wasOn) => !wasOn)}
    isArrowPresent={lights && lightTemperatureAvailable}
    testID="white-light"
  />
);
