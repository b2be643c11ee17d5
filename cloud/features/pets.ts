import { notificationsDemoAnswers } from '@/services/clients/NotificationsDemoAnswers';
import { utilityDemoAnswers } from '@/services/clients/UtilityDemoAnswers';
import { payloadOf } from '../api/answers';
import type { Feature } from '../Feature';

const PETS = 'api/pet/v3/pet';
const TASKS = 'api/pet/v3/pet-tasks';

export const feature: Feature = () => ({
  homeModules: {
    pets: ({ person }) => person.records.list(PETS),
    petTasks: ({ person }) => person.records.list(TASKS),
  },
  furnishHome({ person, isLivedIn }) {
    if (!isLivedIn) return;
    person.records.addAll(PETS, utilityDemoAnswers.retrievePetData?.());
    person.records.addAll(TASKS, payloadOf(notificationsDemoAnswers.retrieveUpcomingPetTasks?.()));
  },
});
