import { useEffect, useRef, useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import {
  getActiveApplianceCommandProblem,
  getActiveApplianceLastShadowParameters,
} from '@/appliances/state/activeAppliance';
import type { ApplianceSetting } from '../model/applianceSettings';
import { useSendCommand } from './useSendCommand';

/** Several presses in a row are one command. */
const PAUSE_MS = 600;
/** So long the chosen value is shown ahead of the appliance's own word. */
const HOLD_MS = 6000;

/** The value of a setting as the appliance reports it, or as it was just chosen. */
export function useSetting({ name, definition }: ApplianceSetting) {
  const send = useSendCommand();
  const reported = useAppSelector((state) => getActiveApplianceLastShadowParameters(state)?.[name]?.parNewVal);
  const hasFailed = useAppSelector((state) => getActiveApplianceCommandProblem(state) !== undefined);
  const [wanted, setWanted] = useState<number>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const waiting = useRef<() => void>(undefined);

  const choose = (value: number) => {
    setWanted(value);
    clearTimeout(timer.current);
    waiting.current = () => {
      waiting.current = undefined;
      send('setParameters', { program: { parameters: { [name]: definition } }, choices: { [name]: value } });
    };
    timer.current = setTimeout(() => waiting.current?.(), PAUSE_MS);
  };

  // Who leaves the page has still chosen.
  useEffect(() => () => waiting.current?.(), []);
  useEffect(() => {
    if (wanted === undefined) return undefined;
    const hold = setTimeout(() => setWanted(undefined), HOLD_MS);
    return () => clearTimeout(hold);
  }, [wanted]);

  const value = wanted === undefined || hasFailed ? Number(reported ?? definition.defaultValue) : wanted;
  return { value, choose };
}
