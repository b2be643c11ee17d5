import { Note } from './Note';

/** A message that the values shown may be outdated. */
export const StaleNote = () => (
  <Note title="APPLIANCE_DASHBOARD.STALE_TITLE" description="APPLIANCE_DASHBOARD.STALE_DESCRIPTION" />
);
