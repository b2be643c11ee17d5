/*
 * Builds the client for robots, which uses the commands service and has demo answers.
 */
import { defineMicroservice } from '../defineMicroservice';
import { robotEndpoints } from '../model/robotEndpoints';

export const RobotMicroservice = defineMicroservice({
  service: 'commands',
  endpoints: robotEndpoints,
  demo: async () => (await import('./RobotDemoAnswers')).robotDemoAnswers,
});
