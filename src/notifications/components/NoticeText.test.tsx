/*
 * Checks what a notice's text looks like when drawn, and that a missing message is passed on as
 * missing. Each test creates its own store and registers the slices it needs there, so no notices
 * carry over from one test to the next.
 */
import { expect, test, vi } from 'vitest';
import { rememberMarkup } from '@/app/core/markedTexts';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { requestFor } from '../manager/useShownNotice';
import { notificationsSlice } from '../state/notificationsSlice';
import { popupsSlice } from '../state/popupsSlice';
import { NoticeText } from './NoticeText';

test('a translator’s markup isn’t shown as written, also when the time stands above it', () => {
  const notice = { type: 'END_CYCLE' };
  const text = 'It’s **hot**';
  rememberMarkup(text, text);
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [notificationsSlice] }]);
  const drawn = () => drawOnce(store, <NoticeText notice={notice} text={text} />);
  store.dispatch(notificationsSlice.actions.storeActiveNotification(notice));
  expect(drawn()).toBe('It’s hot');
  // One hour later (3,600,000 ms) the notice is old enough for its time to be drawn: the text now
  // follows two digits and a line break.
  vi.setSystemTime(Date.now() + 3_600_000);
  expect(drawn()).toMatch(/\d\d\nIt’s hot$/);
  vi.useRealTimers();
});

test('a notice without a message leaves no room for one', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [notificationsSlice, popupsSlice, appliancesSlice, configSlice] }]);
  // `requestFor` may yield nothing; `props` is then undefined and the match below fails.
  const props = store.dispatch(requestFor({ type: 'NEWS', uiType: 'POPUP', title: 'The tank is empty' }))?.props;
  expect(props).toMatchObject({ title: expect.anything(), description: undefined });
});
