/*
 * Draws the form once with a real store and a washer from the catalogue, and checks that the field
 * for typing a time depends on the 24-hour setting.
 */
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { machineOf } from '@/programs/engine/test/machineOf';
import { catalogue } from '../../../../cloud/appliances/catalogue';
import { programToDelay } from '../model/ProgramToDelay';
import { DelayedStartForm } from './DelayedStartForm';

/**
 * `vi.mock` is moved above the imports, so the function that its factory uses has to be hoisted as
 * well.
 */
const userSet24hFormat = vi.hoisted(() => vi.fn<() => boolean>());
vi.mock('@/platform/locale/localeSettings', () => ({ userSet24hFormat }));
// Its buttons need a browser.
vi.mock('@/_shared/design-system/components/page/PageFrame', () => ({
  PageFrame: ({ children }: { children: ReactNode }) => children,
}));

test.each([true, false])('a time can be typed, without am or pm, if the clock has 24 hours: %s', (is24) => {
  userSet24hFormat.mockReturnValue(is24);
  const store = createKuvStore();
  store.register(subsystems);
  const machine = machineOf(catalogue.find(({ id }) => id === 'WM-kw63')!);
  const command = { programName: 'PROGRAMS.WM_WD.MIXED', parameters: {}, ancillaryParameters: {} };
  const toDelay = programToDelay(machine, { selectedCommand: { command } })!;
  const page = drawOnce(store, <DelayedStartForm toDelay={toDelay} params={{}} cheap={undefined} now={0} />);
  // This is the test id of the start time in `RunTimes`. It proves that the form was drawn, so a
  // missing field can't be due to an empty page.
  expect(page).toContain('run-starts');
  expect(page.includes('typed-time')).toBe(is24);
});
