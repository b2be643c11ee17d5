import { useState, type ReactNode } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import type { PetTask } from '@/services/model/records/PetTask';
import { petsSlice } from '../../state/petsSlice';
import { useTaskList } from '../useTaskList';

/** Wraps a page about a task. A deleted task is kept until its pages have been closed. */
export function WithTask({ taskId, children }: { taskId: string; children: (task: PetTask) => ReactNode }) {
  const { tasks, status, onRetry } = useTaskList();
  const history = useAppSelector(petsSlice.selectors.getPetTasksHistory);
  const stored = [...tasks, ...history].find(({ id }) => id === taskId);
  const [task, setTask] = useState(stored);
  if (stored && stored !== task) setTask(stored);
  if (task) return children(task);
  return status ? <PageFrame status={status} onRetry={onRetry} /> : <LeadHome />;
}
