import { SectionList, StyleSheet, View, type SectionListProps } from 'react-native';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { pageColumn } from '@/_shared/design-system/model/pageColumn';
import { timeText } from '@/app/core/dates';
import type { PetTask } from '@/services/model/records/PetTask';
import type { StoredPet } from '../../model/getPetDataFromApiResult';
import { PetPhotos } from '../components/PetPhotos';
import { isLatestDay, taskDayText, type TaskDay } from '../model/taskList';
import { PetTaskItem } from './PetTaskItem';

interface TaskDaysProps extends Omit<SectionListProps<PetTask>, 'sections'> {
  days: readonly TaskDay[];
  arePast: boolean;
  pets: readonly StoredPet[];
  today: string;
  /** The coming and the past ones. */
  all: readonly PetTask[];
}

/** Tasks grouped by day, each with its pets. Only those near the visible ones are rendered. */
export function TaskDays({ days, arePast, pets, today, all, ...list }: TaskDaysProps) {
  const petsOf = (tasks: readonly PetTask[]) =>
    pets.filter(({ petId }) => tasks.some(({ petIds }) => petIds?.includes(petId)));
  /** Its pets, and its time beside another task of the same name, such as the evening's dose. */
  const whichOf = (task: PetTask, ofDay: readonly PetTask[]) => {
    const hasTwin = ofDay.some(({ id, taskName }) => id !== task.id && taskName === task.taskName);
    const names = pets.length > 1 ? petsOf([task]).map(({ name }) => name) : [];
    return [...(hasTwin && task.taskTime ? [timeText(task.taskTime)] : []), ...names].join(', ');
  };
  return (
    <SectionList
      {...list}
      sections={days.map(({ day, tasks }) => ({ key: day, data: tasks }))}
      keyExtractor={({ id }) => id}
      stickySectionHeadersEnabled={false}
      initialNumToRender={8}
      windowSize={5}
      contentContainerStyle={styles.list}
      renderSectionHeader={({ section: { key = '', data } }) => (
        <View style={[styles.title, styles.cell]}>
          <Heading title={taskDayText(key, today)} />
          <PetPhotos pets={petsOf(data)} />
        </View>
      )}
      renderItem={({ item: task, section: { key = '', data } }) => (
        <View style={styles.cell}>
          <PetTaskItem
            task={task}
            today={today}
            pastDay={arePast ? key : undefined}
            isClosed={arePast && !isLatestDay(key, task, all, today)}
            which={whichOf(task, data)}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { ...pageColumn, paddingHorizontal: 16, paddingBottom: 24 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingTop: 16 },
  // A `gap` isn't measured with the cells, so the list would change its length while it's scrolled.
  cell: { paddingBottom: 8 },
});
