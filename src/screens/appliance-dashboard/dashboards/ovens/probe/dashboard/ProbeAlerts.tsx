/*
 * Collects the reasons for an alert from the store and from the dashboard's buttons, lets
 * getProbeAlertType choose one and shows it as a popup. Closing an alert clears the reason for it,
 * after which the next one can follow. Alerts appear only while the page is focused, and during
 * that time the store is told which probe is in sight.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useState } from 'react';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { useProbeError, useScale } from '../components/useProbe';
import type { StandAloneProbeErrors } from '../model/Probe';
import { getProbeAlertType, type ProbeAlertType } from '../model/probeAlertTypes';
import { probeTemperatureText } from '../model/temperatures';
import { probeActions as actions, probeSelectors as selectors } from '../state/accessoriesSlice';
import { finishCooking } from '../cooking/finishCooking';
import { getProbeAlertProps } from './getProbeAlertProps';

/**
 * These two are asked for by a button; the others follow from the state of the probe or the app.
 */
export type AskedAlert = Extract<ProbeAlertType, 'chargeProbeBeforeCooking' | 'stopCooking'>;

interface ProbeAlertsProps {
  id: string;
  /** The alert that was triggered by a button on the dashboard. */
  asked?: AskedAlert;
  /**
   * Accepts only undefined: an asked alert can be closed from here but not opened.
   */
  setAsked: (asked: undefined) => void;
}

/**
 * Shows the alert with the highest priority. An error is shown once, and again only if it had disappeared in between.
 */
export const ProbeAlerts = memo(function ProbeAlerts({ id, asked, setAsked }: ProbeAlertsProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const scale = useScale(id);
  const goal = useAppSelector((state) => selectors.getCookingOf(state, id)?.targetTemperature);
  const isSecurityRequested = useAppSelector(selectors.getSecurityModal);
  const isFiveDegreesDue = useAppSelector((state) => !!selectors.getFiveDegreesOf(state, id)?.isDue);
  const isDemoOver = useAppSelector(
    (state) => demoSlice.selectors.getIsDemoMode(state) && !!selectors.getPushedOf(state, id)?.includes('finalTarget'),
  );
  const error = useProbeError(id);
  const [toldError, setToldError] = useState<StandAloneProbeErrors>();
  // Setting state while rendering is allowed here because the condition is false on the repeated
  // render, so there is no loop.
  if (toldError && !error) setToldError(undefined);

  // The cleanup runs when the focus is lost, the page is closed or the id changes. In the last
  // case it clears the old probe before the new one is set.
  useEffect(() => {
    if (!isFocused) return undefined;
    dispatch(actions.setProbeInSight(id));
    return () => void dispatch(actions.setProbeInSight(undefined));
  }, [dispatch, id, isFocused]);

  // The arguments are told apart by position only. The demo alert also needs a running cooking, so
  // it goes away once that has ended.
  const type = getProbeAlertType(
    isSecurityRequested,
    isDemoOver && goal !== undefined,
    asked === 'chargeProbeBeforeCooking',
    asked === 'stopCooking',
    isFiveDegreesDue,
    !!error && error !== toldError,
  );
  // The reasons are kept while the page is out of focus, so an alert that is still due appears on
  // return.
  if (!type || !isFocused) return null;

  // The question is withdrawn first, since finishing may open the report and the alert shouldn't
  // be waiting when the person comes back.
  function stop() {
    setAsked(undefined);
    dispatch(finishCooking(id));
  }
  // Each entry has to undo the condition that led to its alert, or the popup would stay open.
  const dismissals: Record<ProbeAlertType, () => void> = {
    securityModal: () => dispatch(actions.setSecurityModal(false)),
    demoModalFinalInfo: stop,
    chargeProbeBeforeCooking: () => setAsked(undefined),
    stopCooking: () => setAsked(undefined),
    is5DegreeNotify: () => dispatch(actions.setFiveDegrees({ id, isDue: false, wasShown: true })),
    modalProbeError: () => setToldError(error),
  };
  const dismiss = dismissals[type];
  const props = getProbeAlertProps(type, { error, goal: probeTemperatureText(goal, scale), dismiss, stop });
  // The key gives each type of alert a popup of its own, so no state is carried over from the one
  // before.
  return props && <Popup.Standard key={type} {...props} isVisible onCloseHandler={dismiss} />;
});
