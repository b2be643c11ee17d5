/** Statuses of an appliance that has left the detergent-tank pass. */
const left = new Set<string | undefined>(['COMPLETED', 'ACKNOWLEDGED']);

/** Whether a washing machine of the Vesko line works inside the detergent-tank pass, which its status `dvMode` says. */
export const isVeskoDosivant = (
  dvTransitionStatus: string | undefined,
  _modelAttributes: unknown,
  dvMode: string | undefined,
) => !left.has(dvTransitionStatus) && dvMode === '1';
