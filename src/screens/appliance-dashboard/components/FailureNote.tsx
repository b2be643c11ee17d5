import { Note } from './Note';

/** Says that a change hasn't reached the cloud, and that nothing has happened. */
export const FailureNote = ({ isVisible }: { isVisible: boolean }) =>
  isVisible && (
    <Note
      isProblem
      title="APPLIANCE_DASHBOARD.NOT_SAVED_TITLE"
      description="APPLIANCE_DASHBOARD.NOT_SAVED_DESCRIPTION"
    />
  );
