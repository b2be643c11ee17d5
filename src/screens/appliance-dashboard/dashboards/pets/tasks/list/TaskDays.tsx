import { StyleSheet, View } from 'react-native';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import type { StoredPet } from '../../model/getPetDataFromApiResult';
import { PetPhotos } from '../components/PetPhotos';
import { taskDayText, type TaskDay } from '../model/taskList';
import { PetTaskItem } from './PetTaskItem';

interface TaskDaysProps {
  days: readonly TaskDay[];
  arePast: boolean;
  pets: readonly StoredPet[];
  today: string;
}

/** Tasks grouped by day, each with its pets. */
export const TaskDays = ({ days, arePast, pets, today }: TaskDaysProps) =>
  days.map(({ day, tasks }) => (
    <View key={day} style={styles.day}>
      <View style={styles.title}>
        <Heading title={taskDayText(day, today)} />
        <PetPhotos pets={pets.filter(({ petId }) => tasks.some(({ petIds }) => petIds?.includes(petId)))} />
      </View>
      {tasks.map((task) => (
        <PetTaskItem key={task.id} task={task} today={today} pastDay={arePast ? day : undefined} />
      ))}
    </View>
  ));

const styles = StyleSheet.create({
  day: { gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
