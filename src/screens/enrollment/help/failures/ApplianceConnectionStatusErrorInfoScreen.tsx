import { GuidedFailure } from './GuidedFailure';

export const ApplianceConnectionStatusErrorInfoScreen = () => <GuidedFailure />;

/** For what the person has entered. */
export const ApplianceConnectionStatusUserErrorScreen = () => <GuidedFailure isUserError />;
