/** Whether a heat pump's model only heats water. Takes the model's attributes. */
export const isDomesticWaterTank = ({ configSetup }: Readonly<Record<string, unknown>>) =>
  String(configSetup).toLowerCase() === 'dhw';
