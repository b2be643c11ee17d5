/*
 * Draws the buttons for three programs and checks whether a later start is offered. Only the delay
 * range '0..720/30=0' gives the Schedule button; a fixed '0' and a program without delayTime
 * don't.
 */
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { readCommand } from '@/appliances/catalogue/programTable';
import { CookingButtons } from './CookingButtons';

// It can only be drawn in a browser.
vi.mock('@/programs/detail/components/FadingFoot', () => ({
  // Passing the children through keeps what it wraps in the drawn page.
  FadingFoot: ({ children }: { children: ReactNode }) => children,
}));

const nothing = () => {};

test.each([
  ['can wait', true, { delayTime: '0..720/30=0' }],
  ['has to start at once', false, { delayTime: '0' }],
  ['knows no delay', false, {}],
])('an oven’s program that %s is offered for later: %s', (_, isOffered, notes) => {
  const page = drawOnce(
    createKuvStore(),
    <CookingButtons program={readCommand(notes)} onStart={nothing} onSchedule={nothing} isStarting={false} />,
  );
  expect(page.includes('data-testid="Schedule"')).toBe(isOffered);
});
