/*
 * Binds the shared parameter page to the temperature unit setting and its question and suggestion
 * texts.
 */
import { temperatureUnit } from '../model/heldSettings';
import { ParameterPage } from './ParameterPage';

export const TemperatureUnitScreen = () => (
  <ParameterPage
    setting={temperatureUnit}
    subtitle="APPLIANCE_SETTINGS.TEMPERATURE_UNIT_QUESTION"
    suggestion="APPLIANCE_SETTINGS.TEMPERATURE_UNIT_SUGGESTION"
  />
);
