import { useState, type ReactNode } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { isoDay } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import type { PetTask } from '@/services/model/records/PetTask';
import { petsSlice } from '../../state/petsSlice';
import { useTaskList } from '../useTaskList';

interface WithTaskProps {
  taskId: string;
  /** A past one. The service may give all days of a task the same id. */
  day?: string;
  children: (task: PetTask) => ReactNode;
}

/** Wraps a page about a task. A deleted task is kept until its pages have been closed. */
export function WithTask({ taskId, day, children }: WithTaskProps) {
  const { tasks, status, onRetry } = useTaskList();
  const history = useAppSelector(petsSlice.selectors.getPetTasksHistory);
  const days = day ? history.filter(({ notificationDate = '' }) => isoDay(notificationDate) === day) : tasks;
  const stored = days.find(({ id }) => id === taskId);
  const [task, setTask] = useState(stored);
  if (stored && stored !== task) setTask(stored);
  if (task) return children(task);
  return status ? <PageFrame status={status} onRetry={onRetry} /> : <LeadHome />;
}
