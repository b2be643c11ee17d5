import { GuidedFailure } from './GuidedFailure';

export const ApplianceConnectionStatusErrorInfoScreen = () => <GuidedFailure />;

/** For errors caused by what the person has entered. */
export const ApplianceConnectionStatusUserErrorScreen = () => <GuidedFailure isUserError />;
