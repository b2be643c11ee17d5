import { Note } from './Note';

/** A message that a request has failed and nothing was changed. */
export const FailureNote = ({ isVisible }: { isVisible: boolean }) =>
  isVisible && (
    <Note
      isProblem
      title="APPLIANCE_DASHBOARD.NOT_SAVED_TITLE"
      description="APPLIANCE_DASHBOARD.NOT_SAVED_DESCRIPTION"
    />
  );
