import { ConfigurationSetup } from './configuration';

/** Takes the attributes of a heat pump's model. Such a one heats no rooms. */
export const isDomesticWaterTank = ({ configSetup }: Readonly<Record<string, unknown>>) =>
  String(configSetup).toLowerCase() === ConfigurationSetup.DHW_ONLY;
