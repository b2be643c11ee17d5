/*
 * Provides a countdown that can be started, paused and reset, and that calls back once the time is
 * over.
 */
import { useEffect, useState } from 'react';
import { useWhen } from '@/app/core/useWhen';

/** Counts whole seconds down, once it's started. */
export function useCountdown(seconds: number, onFinish?: () => void) {
  const [timeLeft, setTimeLeft] = useState(seconds);
  const [isStarted, setIsStarted] = useState(false);
  const isOver = timeLeft <= 0;
  const isRunning = isStarted && !isOver;
  useWhen(isOver, () => onFinish?.());

  // Depends on `isRunning` rather than on the time left, so one interval serves the whole
  // countdown and is cleared at zero.
  useEffect(() => {
    if (!isRunning) return;
    const tick = setInterval(() => setTimeLeft((left) => Math.max(left - 1, 0)), 1000);
    return () => clearInterval(tick);
  }, [isRunning]);

  const reset = () => {
    setIsStarted(false);
    setTimeLeft(seconds);
  };
  return { timeLeft, isRunning, start: () => setIsStarted(true), stop: () => setIsStarted(false), reset };
}
