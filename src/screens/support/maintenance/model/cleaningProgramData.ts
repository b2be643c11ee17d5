/** Text keys. */
export interface CleaningTexts {
  title: string;
  description: string;
}

const texts = (name: string): CleaningTexts => ({
  title: `MAINTENANCE.OVEN.${name}`,
  description: `MAINTENANCE.OVEN.${name}_DESCRIPTION`,
});

/** The cleaning of an oven that is done by hand. */
export const cleaningProgramData = {
  genericCleaingProgram: [texts('INSIDE'), texts('DOOR'), texts('RACKS')],
  catalyticsPannelData: texts('CATALYTIC_PANELS'),
  descalingData: texts('DESCALING'),
  sanificationData: texts('SANITISING'),
};
