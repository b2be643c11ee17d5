import { enrollmentActions } from '../../state/enrollmentSlice';

const { failEnrollment, completedEnrollmentReceived, stopConnecting } = enrollmentActions;

/** The actions that end an attempt, and so must stop all Bluetooth and Wi-Fi work for it. */
export const attemptEnds = [failEnrollment, completedEnrollmentReceived, stopConnecting];
