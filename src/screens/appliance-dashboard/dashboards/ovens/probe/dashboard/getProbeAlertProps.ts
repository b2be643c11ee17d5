/*
 * Turns the type of an alert and the facts about the probe into the props of a popup. A table
 * holds one builder for each type, and the small helpers above it translate the texts and make the
 * buttons. Visibility and the close handler are left out of the result, so the caller has to add
 * them. Only the error alert can yield nothing.
 */
import type { PopupStandardProps } from '@/_shared/design-system/model/PopupStandardProps';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { systemSettings } from '@/platform/settings/systemSettings';
import type { StandAloneProbeErrors } from '../model/Probe';
import { getProbeModalsError, type ProbeAlertType } from '../model/probeAlertTypes';
import { openAppSetting } from './openAppSetting';

export interface AlertFacts {
  error?: StandAloneProbeErrors;
  /** As formatted text. */
  goal: string;
  /**
   * Closes the alert and leaves the cooking as it is, unlike stop.
   */
  dismiss: () => void;
  /** Stops cooking. */
  stop: () => void;
}

type AlertProps = Omit<PopupStandardProps, 'isVisible' | 'onCloseHandler'>;

/**
 * Translates when the alert is built, not when the module loads.
 */
const button = (key: string, onPress: () => void) => ({ label: translate(key), onPress });
const gotIt = ({ dismiss }: AlertFacts) => button('GLOBALS.GENERAL.GOT_IT', dismiss);
/**
 * The goal is handed to each description, and a text without a place for it can be used the same
 * way.
 */
const saying = (title: string, description: string, { goal }: AlertFacts) => [
  { title: translate(title), description: translate(description, { goal }) },
];

/** Where the phone's settings end an error. */
const settings: { [Error in StandAloneProbeErrors]?: () => Promise<void> } = {
  smartphoneBluetoothNotActivate: openAppSetting,
  // A refused permission is changed on the app's own settings page, not on the Bluetooth page.
  smartphoneBluetoothRefused: () => systemSettings.open('app'),
};

function errorAlert(facts: AlertFacts): AlertProps | undefined {
  // Undefined if there is no error or it has no texts; the function then returns undefined instead
  // of props.
  const texts = getProbeModalsError(facts.error);
  const leaveFor = (key: string, go: () => unknown) =>
    button(key, () => {
      // The alert is closed before leaving, so it doesn't stay open over the page that follows.
      facts.dismiss();
      go();
    });
  // Set only for errors that the phone's settings can end. If those settings can't be opened, the
  // second button leads to the help page instead, though the Bluetooth picture stays. For example,
  // smartphoneBluetoothRefused with canOpen false shows 'BLUETOOTH' and the help button.
  const open = facts.error && settings[facts.error];
  return (
    texts && {
      illustrationName: open ? 'BLUETOOTH' : 'DANGER',
      contents: [
        {
          title: translate(texts.title),
          description: [texts.desc, texts.solution].filter(Boolean).map((key) => translate(key)),
        },
      ],
      primaryButton: gotIt(facts),
      secondaryButton:
        open && systemSettings.canOpen
          ? leaveFor('PROBE.OPEN_SETTINGS', () =>
              open().catch((error: unknown) => logger.warn('[probe] no settings', error)),
            )
          : leaveFor('PROBE.GET_HELP', () => NavigationService.navigate('TroubleshootingSP')),
    }
  );
}

/**
 * The Record type makes the compiler demand a builder for each alert type.
 */
const alerts: Record<ProbeAlertType, (facts: AlertFacts) => AlertProps | undefined> = {
  securityModal: (facts) => ({
    illustrationName: 'DANGER',
    contents: saying('PROBE.ALERT.SAFETY_TITLE', 'PROBE.ALERT.SAFETY', facts),
    primaryButton: gotIt(facts),
  }),
  // Its only button ends the cooking; there is none that just closes the alert.
  demoModalFinalInfo: (facts) => ({
    illustrationName: 'SUCCESS',
    contents: saying('PROBE.CALL.FINAL_TITLE', 'PROBE.ALERT.DEMO', facts),
    primaryButton: button('PROBE.FINISH', facts.stop),
  }),
  chargeProbeBeforeCooking: (facts) => ({
    illustrationName: 'DANGER',
    contents: saying('PROBE.ALERT.CHARGE_TITLE', 'PROBE.ALERT.CHARGE', facts),
    primaryButton: gotIt(facts),
  }),
  // The button that stops is the primary one and is marked as dangerous; the second one closes the
  // question and cooking goes on.
  stopCooking: (facts) => ({
    contents: saying('PROBE.ALERT.STOP_TITLE', 'PROBE.ALERT.STOP', facts),
    primaryButton: { ...button('PROBE.STOP', facts.stop), variant: 'dangerPrimary' },
    secondaryButton: button('PROBE.KEEP_MEASURING', facts.dismiss),
  }),
  is5DegreeNotify: (facts) => ({
    contents: saying('PROBE.CALL.NEARLY_TITLE', 'PROBE.CALL.NEARLY', facts),
    primaryButton: gotIt(facts),
  }),
  modalProbeError: errorAlert,
};

export const getProbeAlertProps = (type: ProbeAlertType, facts: AlertFacts) => alerts[type](facts);
