/*
 * Lists the default pet tasks by category, each with a switch. On opening, the screen hands
 * `useAsked` a function that requests the tasks, and the result reaches it through the pets slice.
 * A press on a switch sends a change request through `usePetChange`, whose state decides what the
 * row shows meanwhile. The stored tasks stay the source of the final position.
 */
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { ExpandableCard } from '@/_shared/kuv-ui/components/kit/ExpandableCard';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { petsSlice } from '../state/petsSlice';
import { usePetChange } from '../components/usePetChange';
import { getTaskCategoryIcon } from '../model/petLooks';
import { PetTaskDefaultCategory } from '../model/petTaskEnums';
import { getDefaultPetTaskRenderData } from './model/defaultTasks';

const { actions, selectors } = petsSlice;

type ShownTask = ReturnType<typeof getDefaultPetTaskRenderData>[number];

/**
 * A task without `isActive` counts as switched off. While a change is being saved, the row shows
 * the opposite of the stored value, which is the position asked for: a stored `false` appears as
 * on. When saving ends, the stored value is shown again, so a change that didn't reach the store
 * flips back and is marked as failed.
 */
function DefaultTaskSwitch({ task: { id, taskName, timestring, isActive = false } }: { task: ShownTask }) {
  const { submit, isSaving, hasFailed } = usePetChange(id);
  return (
    <Item.Semantic
      title={translate(taskName)}
      description={translate(timestring)}
      interactionType="toggle"
      isSelected={isSaving ? !isActive : isActive}
      state={isSaving ? 'waiting' : hasFailed ? 'failed' : undefined}
      onPress={() => submit(actions.updatePetTaskSettings({ id, newStatus: !isActive }))}
      testID={id}
    />
  );
}

/** The care tasks that the service suggests. Each can be enabled or disabled. */
export function DefaultTaskSettingsScreen() {
  const dispatch = useAppDispatch();
  const tasks = useAppSelector(selectors.getDefaultPetTasks);
  const isLoading = useAppSelector(selectors.getIsLoadingPetTasks);
  // The loading flag is set before the request is sent. In the reverse order, an answer that comes
  // at once would clear the flag first, and it would then stay set.
  const ask = () => {
    dispatch(actions.setPetTasksLoading(true));
    dispatch(actions.retrieveDefaultPetTasks());
  };
  // The slice keeps no separate flag for having loaded the default tasks, so an empty list counts
  // as not there, even after an answer without tasks.
  const asked = useAsked({ isThere: tasks.length > 0, isLoading, ask, renewWith: true });
  return (
    <PageFrame
      title={translate('PET_MENU.SUGGESTED_TASKS')}
      subtitle={translate('PET.DEFAULT_TASKS.DESCRIPTION')}
      {...asked}
    >
      {Object.values(PetTaskDefaultCategory).map((category) => (
        <ExpandableCard
          key={category}
          isOpenAtFirst
          icon={<IconSvgChar iconName={getTaskCategoryIcon(category)} width={24} />}
          title={translate(category)}
        >
          <List.Item>
            {getDefaultPetTaskRenderData(tasks.filter((task) => task.category === category)).map((task) => (
              <DefaultTaskSwitch key={task.id} task={task} />
            ))}
          </List.Item>
        </ExpandableCard>
      ))}
    </PageFrame>
  );
}
