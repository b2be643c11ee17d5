/*
 * Checks three rules of the home screen, each as a plain function without a store: the order of
 * the widget catalogue, when a survey is asked for, and how equal appliance names are told apart.
 * The inputs are built by hand, and the survey cases vary one field of a base occasion.
 */
import { expect, test } from 'vitest';
import { AVAILABLE_WIDGET_ID, orderWidgets } from '@/app/frame/widgets/model/widgetCatalogue';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { withUniqueTitles } from '../arrangement/model/Arrangeable';
import { checkSendFeedback, checkSendFeedbackWidget } from './checkSendFeedback';

const widget = (id: string, currentStatus?: HubWidget['currentStatus'], name = id): HubWidget => ({
  id,
  name,
  currentStatus,
  default: false,
  createdAt: '',
});

test('the catalogue shows one widget of the pets, then the new, the used and the waiting ones', () => {
  const widgets = [
    widget('used', 'WIDGET_ENABLED'),
    widget('new', 'WIDGET_NEW'),
    widget('pets', 'WIDGET_DISABLED', AVAILABLE_WIDGET_ID.PET),
    widget('waiting', 'WIDGET_DISABLED'),
    widget('more pets', 'WIDGET_NEW', AVAILABLE_WIDGET_ID.PET),
    widget('unknown'),
  ];
  // Both pet widgets share a name, so one is left, and it leads although it was given third. The
  // widget without a status is dropped.
  expect(orderWidgets(widgets).map(({ id }) => id)).toEqual(['pets', 'new', 'used', 'waiting']);
});

test.each([
  [{}, true, true],
  [{ appVersion: '2.2.0' }, true, false],
  [{ appVersion: '2.0.9' }, false, false],
  [{ passedDays: 51 }, false, false],
  [{ currentCount: 4 }, false, true],
  [{ signUpAfterDate: false }, false, true],
  [{ widgetList: [widget('a'), widget('b')] }, true, false],
])('surveys with %o: home %s, widgets %s', (change, home, widgets) => {
  const widgetList = ['a', 'b', 'c'].map((id) => widget(id));
  // Versions compare by number: 2.10.0 passes for widgets where 2.2.0 doesn't, though as text it
  // would sort lower.
  const occasion = {
    appVersion: '2.10.0',
    passedDays: 50,
    currentCount: 3,
    signUpAfterDate: true,
    widgetList,
    ...change,
  };
  expect([checkSendFeedback(occasion), checkSendFeedbackWidget(occasion)]).toEqual([home, widgets]);
});

test('appliances of one name are told apart, wherever they are moved', () => {
  const entries = ['Oven', 'Oven (2)', 'Oven'].map((title, index) => ({ key: `${index}`, title, isPinned: false }));
  // The third becomes (3), since (2) is already a real title.
  expect(withUniqueTitles(entries).map(({ title }) => title)).toEqual(['Oven', 'Oven (2)', 'Oven (3)']);
  const moved = withUniqueTitles(entries.toReversed());
  expect(moved.map(({ key, title }) => `${key} ${title}`)).toEqual(['2 Oven (3)', '1 Oven (2)', '0 Oven']);
});
