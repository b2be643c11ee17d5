import { Note } from './Note';

/** Marks what is shown as what was known last. */
export const StaleNote = () => (
  <Note title="APPLIANCE_DASHBOARD.STALE_TITLE" description="APPLIANCE_DASHBOARD.STALE_DESCRIPTION" />
);
