import { ConfigurationSetup } from './configuration';

/** Whether the model only heats water. Takes the model's attributes. */
export const isDomesticWaterTank = ({ configSetup }: Readonly<Record<string, unknown>>) =>
  String(configSetup).toLowerCase() === ConfigurationSetup.DHW_ONLY;
