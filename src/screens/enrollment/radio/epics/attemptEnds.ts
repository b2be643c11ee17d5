import { enrollmentActions } from '../../state/enrollmentSlice';

const { failEnrollment, completedEnrollmentReceived, stopConnecting } = enrollmentActions;

/** However an attempt ends, no radio goes on working for it. */
export const attemptEnds = [failEnrollment, completedEnrollmentReceived, stopConnecting];
