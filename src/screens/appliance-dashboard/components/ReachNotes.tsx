/*
 * Chooses what to tell about an appliance, in a fixed order: a failed command, then a fault, then
 * the reason given by its reach, and nothing if it is reachable or has only contents to show. The
 * problem and its command come from the store, the error codes from the live appliance. A problem
 * is also claimed while the screen has the focus, so that it isn't told elsewhere again. The
 * buttons send the command again, clear the problem or open help.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState, type ReactNode } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { claimFailure } from '@/appliances/claimFailure';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useLastKnown } from '@/appliances/hooks/useLastKnown';
import { isIH, isMW, isNC } from '@/appliances/model/ApplianceType';
import { ApplianceTimeoutErrors } from '@/appliances/model/ApplianceTimeoutErrors';
import { isDelayedStart, type CommandPayload } from '@/appliances/model/CommandPayload';
import { canBeSentAgain, problemTexts } from '@/appliances/model/commandProblems';
import { errorCodesInSight, typeInSight } from '@/appliances/model/laundryUnits';
import { areNewsDue } from '@/appliances/start/whenNewsHaveCome';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { faultCodesOf } from '@/screens/support/appliance-help/model/faults';
import type { Reach } from '../model/reach';
import { Note, NoteButton } from './Note';
import { useReach } from './useReach';

interface Props {
  macAddress: string;
  /** By default the appliance's own. */
  reach?: Reach;
  /** The dashboard shows command timeouts in a popup, so they are left out here. */
  leavesTimeouts?: boolean;
  /** The dashboard shows the faults itself, so they are left out here. */
  leavesFaults?: boolean;
  /** Replaces opening the general instructions. */
  onRemoteControlHelp?: () => void;
  /** Replaces the general message, for types with more information about their faults. */
  faultNote?: ReactNode;
}

/** What the pages say beside a start. "Send again" may be pressed when the person has left the kitchen. */
const cautions: Readonly<Record<string, string>> = {
  AF: 'TO.DASHBOARD.START_MESSAGE',
  BL: 'BL.DASHBOARD.BEFORE_START',
  IH: 'IH.START.ONLY_NEARBY',
  KT: 'KT.DASHBOARD.BEFORE_START',
  MW: 'COOKING_START.MICROWAVE.DESCRIPTION',
  OV: 'OVEN_DASHBOARD.START_MESSAGE',
  TO: 'TO.DASHBOARD.START_MESSAGE',
};

/**
 * Gives the text key of the warning to repeat above "Send again", or undefined if the command is
 * no start or the type has no entry. A type that isn't known yet becomes '', which has no entry
 * either.
 */
function cautionFor(sent: CommandPayload | undefined, type = '') {
  // A hob's power limit is sent as the start of no program.
  const isStart = sent?.commandName === 'startProgram' && !(isIH(type) && sent.parameters?.prCode === '0');
  // A delayed start needs no warning, except at a microwave: with a delayTime of '60', OV gets
  // undefined, but MW still gets its text.
  return isStart && (isMW(type) || !isDelayedStart(sent)) ? cautions[type] : undefined;
}

/** A failed command and a fault, or else the reason why the appliance can't be controlled. */
export function ReachNotes(props: Props) {
  const { macAddress, leavesTimeouts, leavesFaults, onRemoteControlHelp, faultNote } = props;
  // Called even if the prop replaces its result, because hooks must run in the same order at every
  // render.
  const ownReach = useReach(macAddress);
  const reach = props.reach ?? ownReach;
  const dispatch = useAppDispatch();
  const reported = useAppSelector((state) => appliancesSlice.selectors.getCommandProblemOf(state, macAddress));
  // APPLIANCE_GONE counts as no problem here: it is neither shown nor claimed, and a fault or the
  // reach is told instead.
  const problem = reported === 'APPLIANCE_GONE' ? undefined : reported;
  const failed = useAppSelector((state) => appliancesSlice.selectors.getFailedCommandOf(state, macAddress));
  const [sentAgain, setSentAgain] = useState<unknown>(null);
  // Compared by identity, so pressing the button for one failed command doesn't make it busy for a
  // different one. The initial null differs from the undefined of a missing command, so nothing is
  // busy before the first press.
  const waitsForNews = useAppSelector(areNewsDue) && sentAgain === failed;
  const errorCodes = useFromAppliance(errorCodesInSight, macAddress);
  const faultyType = useFromAppliance((appliance) => appliance && typeInSight(appliance), macAddress);
  // One error code can stand for several faults: at a WM, '08' is a single one, while '0A' is
  // split into 08 and 02, which makes hasSeveral true.
  const faults = faultCodesOf({ errorCode: errorCodes }, faultyType);
  const hasSeveral = faults.length > 1;
  const type = useAppSelector((state) => appliancesSlice.selectors.getAppliance(state, macAddress)?.applianceTypeName);
  const { sendApplianceLastCommand, storeApplianceTimeoutError } = appliancesSlice.actions;
  const moment = useLastKnown();
  const navigation = use(NavigationContext);
  // A screen without the focus or without a navigation context claims nothing, so the failure can
  // still be told elsewhere. A timeout that leavesTimeouts hides is claimed too, as the popup
  // tells of it.
  useEffect(() => {
    if (problem && navigation?.isFocused()) claimFailure(macAddress);
  }, [problem, navigation, macAddress]);

  const openRemoteControlHelp = () =>
    NavigationService.navigate(isNC(type) ? 'RemoteControlActivation' : 'NoRemoteControlAppliance');
  // Codes of an offline appliance are left out, so that the note about being offline gets its
  // place below.
  const showsFault = reach !== 'OFFLINE' && errorCodes.length > 0 && !leavesFaults;
  const viewFault = (
    <NoteButton
      label="GLOBALS.GENERAL.VIEW_ERROR"
      onPress={() =>
        NavigationService.navigate(Screen.ApplianceHelp, { applianceId: macAddress, errorCode: errorCodes })
      }
      testID="fault-help"
    />
  );
  // A faultNote replaces only what is drawn. Whether it appears is still decided by showsFault.
  const fault = faultNote ?? (
    <Note
      isProblem
      title={hasSeveral ? 'APPLIANCE_SETTINGS.FAULTS.REPORTED' : 'GLOBALS.APPLIANCE_STATUS.DETECTED_ERROR'}
      description={hasSeveral ? 'SUPPORT.FAULT_DESCRIPTION' : 'APPLIANCE_DASHBOARD.FAULT_DESCRIPTION'}
      values={{ count: faults.length, codes: faults.join(', ') }}
    >
      {viewFault}
    </Note>
  );
  // A timeout that is left out here falls through to the fault or the reach, as if there were no
  // problem.
  if (problem && !(leavesTimeouts && problem in ApplianceTimeoutErrors)) {
    const { title, description, confirmText, cancelText } = problemTexts(problem, failed?.commandName);
    // Its title tells of the fault already, but not of a second one.
    const isJoined = problem === 'APPLIANCE_IN_ERROR' && showsFault && !faultNote && !hasSeveral;
    // If joined, the help button moves into the problem's note and the fault's own note is
    // dropped. Otherwise that note follows below, for example for the faults 08 and 02, or if a
    // faultNote has more to say.
    return (
      <>
        <Note
          title={title}
          description={description}
          caution={canBeSentAgain(problem) ? cautionFor(failed, type) : undefined}
          isProblem
        >
          {canBeSentAgain(problem) && (
            <NoteButton
              variant="primaryBrand"
              label={confirmText}
              isLoading={waitsForNews}
              onPress={() => {
                setSentAgain(failed);
                dispatch(sendApplianceLastCommand(macAddress));
              }}
              testID="send-again"
            />
          )}
          {isJoined && viewFault}
          <NoteButton
            variant="ghost"
            label={cancelText}
            onPress={() => dispatch(storeApplianceTimeoutError({ macAddress }))}
          />
        </Note>
        {showsFault && !isJoined && fault}
      </>
    );
  }
  if (showsFault) return fault;
  if (reach === 'REACHABLE' || reach === 'CONTENTS_ONLY') return null;
  // The text keys are built from the reach, so each value that gets this far needs both a title
  // and a description among the texts. Only OFFLINE and REMOTE_CONTROL_OFF offer a way out.
  return (
    <Note
      title={`APPLIANCE_DASHBOARD.${reach}_TITLE`}
      description={`APPLIANCE_DASHBOARD.${reach}_DESCRIPTION`}
      values={{ moment }}
    >
      {reach === 'OFFLINE' && (
        <NoteButton
          label="ENROLLMENT_HELP.GET_ONLINE"
          onPress={() => NavigationService.navigate(Screen.NotConnectedApplianceTroubleshooting)}
          testID="offline-help"
        />
      )}
      {reach === 'REMOTE_CONTROL_OFF' && (
        <NoteButton
          label="GLOBALS.GENERAL.READ_TUTORIAL"
          onPress={onRemoteControlHelp ?? openRemoteControlHelp}
          testID="remote-control-help"
        />
      )}
    </Note>
  );
}
