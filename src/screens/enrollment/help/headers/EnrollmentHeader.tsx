/*
 * Renders the header of the enrollment steps and connects it to the store: the title depends on
 * the kind of flow and appliance, the drawer on the step's topic and the last error, and the bar
 * below on the configured progress. Back and close ask for confirmation through useQuitQuestion
 * until the enrollment is completed. After that, closing first requests a synchronisation if one
 * is still due, then leaves.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProgressStepper } from '@/_shared/design-system/components/page/ProgressStepper';
import { BulletPoint } from '@/_shared/design-system/components/parameter-page/BulletPoint';
import { FullScreenLoader } from '@/_shared/kuv-ui/components/loader/FullScreenLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { DrawerContentType } from '@/app/frame/headers/model/enrollmentHelp';
import type { OwnHeaderProps } from '@/app/frame/headers/ownHeaders';
import { goHome } from '@/app/frame/navigation/goHome';
import { isTV } from '@/appliances/model/ApplianceType';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { useIsFocused } from '@react-navigation/native';
import { firmwareUpdateSlice } from '../../firmware/local/state/firmwareUpdateSlice';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../../state/enrollmentSlice';
import { Assistance } from '../contact/Assistance';
import { drawerContentOf } from '../model/drawerContents';
import { closeButton, HeaderBar, helpButton } from './HeaderBar';
import { HelpDrawer } from './HelpDrawer';
import { useQuitQuestion } from './useQuitQuestion';

function Progress() {
  const progress = useAppSelector(configSlice.selectors.getNavigationProgressStepper);
  const isChecking = useAppSelector(firmwareUpdateSlice.selectors.getIsChecking);
  // The loader covers the whole screen, and a stack navigator keeps earlier pages mounted. Without
  // the focus check, the headers of covered pages would show it too.
  const isFocused = useIsFocused();
  return (
    <View style={styles.progress}>
      {progress && <ProgressStepper {...progress} />}
      <FullScreenLoader isLoading={isChecking && isFocused} />
    </View>
  );
}

function StepHelp({ topic, ...drawer }: { topic: DrawerContentType; isVisible: boolean; onClose: () => void }) {
  const type = useAppSelector(selectors.getApplianceTypeName);
  // The stored error code is part of the choice, so the same topic can give different advice after
  // a failure.
  const { title, points } = drawerContentOf(topic, type, useAppSelector(selectors.error)?.errorCode);
  return (
    <HelpDrawer title={title} {...drawer}>
      {points.map((point) => (
        <BulletPoint key={point} text={translate(point)} />
      ))}
      <Assistance title="SUPPORT.CONTACTS.TITLE" />
    </HelpDrawer>
  );
}

/** An update by phone shares its first steps with the enrollment. */
function useTitle({ title, hasDifferentTitleForTV }: OwnHeaderProps) {
  // Read before the early return below, so that the hooks run in the same order on every render.
  const isForTv = useAppSelector((state) => isTV(selectors.getApplianceTypeName(state)));
  // The update title wins over both the TV title and the route's own title.
  if (useAppSelector(utilsSlice.selectors.isFirmwareUpdate)) return 'ENROLLMENT_COMMON.HEADER_NAME.APPLIANCE_UPDATE';
  return hasDifferentTitleForTV && isForTv ? 'ENROLLMENT_HELP.CONNECT_TV' : title;
}

/** The header of an enrollment step: back, help, close and the progress bar. */
export function EnrollmentHeader(props: OwnHeaderProps) {
  const { drawerContentType, hideLeftSlot, hideRightSlot, hideDoubleRightSlot, confirmBack } = props;
  // rightAction takes precedence over onPressRight. If both are missing it stays undefined, and
  // close falls back to going home.
  const { onPressLeft = NavigationService.goBack, onPressRight, rightAction = onPressRight } = props;
  const dispatch = useAppDispatch();
  const title = useTitle(props);
  const isCompleted = useAppSelector(selectors.getIsCompleted);
  // Yields the MAC address only while the appliance isn't synchronised, and otherwise a falsy
  // value. One value thus serves as both the condition and the argument in close.
  const unsynched = useAppSelector(
    (state) => !selectors.getEnrollSynch(state) && selectors.getApplianceMacAddress(state),
  );
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const { question, ask } = useQuitQuestion(props);

  /** No confirmation once the appliance is registered, as nothing can be lost. */
  function close() {
    // Before completion the action is only handed to the question, so nothing is left until the
    // person confirms.
    if (!isCompleted) return ask(rightAction ?? goHome);
    // Dispatched before leaving, because the action below may navigate away from this page. The
    // dispatch isn't awaited.
    if (unsynched) dispatch(actions.synchAppliance({ macAddress: unsynched }));
    (rightAction ?? goHome)();
  }

  // The order matters, since the slice below keeps entries from the front. With a help topic, a
  // limit of 1 keeps help and drops close; without a topic, close is the only entry and remains.
  const buttons = [...(drawerContentType ? [helpButton(() => setIsHelpOpen(true))] : []), closeButton(close)];
  return (
    <>
      <HeaderBar
        title={title}
        onLeft={hideLeftSlot ? undefined : () => (confirmBack && !isCompleted ? ask(onPressLeft) : onPressLeft())}
        // Without a back button, the close button is always shown.
        buttons={hideRightSlot ? [] : buttons.slice(0, hideDoubleRightSlot && !hideLeftSlot ? 1 : 2)}
      />
      {!props.hideProgressBar && <Progress />}
      {drawerContentType && (
        <StepHelp topic={drawerContentType} isVisible={isHelpOpen} onClose={() => setIsHelpOpen(false)} />
      )}
      {question}
    </>
  );
}

/**
 * The minimum height reserves the bar's space even when there is no progress to show.
 */
const styles = StyleSheet.create({
  progress: { width: '100%', maxWidth: 640, minHeight: 8, alignSelf: 'center', paddingHorizontal: 16 },
});
