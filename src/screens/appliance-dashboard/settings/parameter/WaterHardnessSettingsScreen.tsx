/*
 * Binds the shared parameter page to the water hardness setting and its question and suggestion
 * texts.
 */
import { waterHardness } from '../model/heldSettings';
import { ParameterPage } from './ParameterPage';

export const WaterHardnessSettingsScreen = () => (
  <ParameterPage
    setting={waterHardness}
    subtitle="APPLIANCE_SETTINGS.WATER_HARDNESS_QUESTION"
    suggestion="APPLIANCE_SETTINGS.WATER_HARDNESS_SUGGESTION"
  />
);
