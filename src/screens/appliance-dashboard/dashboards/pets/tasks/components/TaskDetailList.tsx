/*
 * Lays out the groups of rows that taskDetails derives from a task and an optional day. A divider
 * line separates each group from the one before it. Within a group the cells wrap at half width,
 * unless a row is marked as whole or the text is large.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { DividerLine } from '@/_shared/design-system/components/lists/DividerLine';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import type { PetTask } from '@/services/model/records/PetTask';
import { taskDetails } from '../model/taskDetails';
import { PetDoubleInfoWithIcon } from './PetDoubleInfoWithIcon';

interface TaskDetailListProps {
  task: Omit<PetTask, 'id'>;
  /** The date of a specific occurrence. By default the first one. */
  taskDate?: string;
}

/** A task's details, two per row, or one with large text. */
export function TaskDetailList({ task, taskDate }: TaskDetailListProps) {
  const isLargeText = useIsLargeText();
  // A group is keyed by its first row's title and a row by its title plus subtitle. First titles
  // therefore have to differ between groups, and two rows of a group with the same title need
  // different subtitles.
  return (
    <View style={styles.groups}>
      {taskDetails(task, taskDate).map((rows, group) => (
        <Fragment key={rows[0]?.title}>
          {group > 0 && <DividerLine />}
          <View style={styles.grid}>
            {rows.map((row) => (
              <View key={row.title + row.subtitle} style={row.isWhole || isLargeText ? styles.line : styles.half}>
                <PetDoubleInfoWithIcon {...row} />
              </View>
            ))}
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { gap: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  half: { width: '50%', paddingEnd: 8 },
  line: { width: '100%' },
});
