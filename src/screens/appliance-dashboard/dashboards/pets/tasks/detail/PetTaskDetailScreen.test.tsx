/*
 * Renders the detail page once against a store with the needed slices, with the route and the
 * insets supplied through contexts. It checks that the day in the route selects the occurrence,
 * and that a past one can't be edited.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { utilsSlice } from '@/services/state/utilsSlice';
import { petsSlice } from '../../state/petsSlice';
import { PetTaskDetailScreen } from './PetTaskDetailScreen';

const insets = { top: 0, right: 0, bottom: 0, left: 0 };
const brushing = { id: 'brushing', taskName: 'Brush Milo', category: '', frequencyType: 'WEEKLY' };

test('of a task whose days share an id, the past day is shown that was pressed, and can’t be changed', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [petsSlice, loadersSlice, utilsSlice] }]);
  // Both past days have the id of the coming task. A search by id alone would find 2026-03-12, the
  // first of them, so only the filter by day leads to 2026-03-05.
  const past = ['2026-03-12', '2026-03-05'].map((notificationDate) => ({ ...brushing, notificationDate }));
  store.dispatch(petsSlice.actions.storeUpcomingPetTasks([{ ...brushing, nextNotificationDate: '2026-03-19' }]));
  store.dispatch(petsSlice.actions.storePetTasksHistory(past));
  const route = { key: 'a', name: 'PetTaskDetail', params: { taskId: 'brushing', day: '2026-03-05' } };
  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={insets}>
      <NavigationRouteContext value={route}>
        <PetTaskDetailScreen />
      </NavigationRouteContext>
    </SafeAreaInsetsContext>,
  );
  expect(page).toContain('05.03.2026');
  // The testID of the edit button is part of the output whenever the button is drawn.
  expect(page).not.toContain('edit');
});
