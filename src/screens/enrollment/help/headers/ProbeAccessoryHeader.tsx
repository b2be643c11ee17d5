/*
 * Renders the header for probe pages, with one right-hand button chosen by the drawer content
 * type. Back navigation runs through backAnd, which ends the enrollment instead of going back if
 * the person came from BleActivation. On the error page the service button first goes back and
 * then sets the shared help flag, so the drawer opens in the header of the page below.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { OwnHeaderProps } from '@/app/frame/headers/ownHeaders';
import { goHome } from '@/app/frame/navigation/goHome';
import { enrollmentActions } from '../../state/enrollmentSlice';
import { Assistance } from '../contact/Assistance';
import { barButton, favouriteButton, HeaderBar, helpButton } from './HeaderBar';
import { HelpDrawer } from './HelpDrawer';

/**
 * The constant and the type share a name, so callers can use the entries as values and the union
 * of their keys as a type. The keys must match those of `buttons` below.
 */
export const ProbeDrawerContentType = {
  STANDALONE_PROBE_SCAN: 'STANDALONE_PROBE_SCAN',
  STANDALONE_PROBE_ERROR: 'STANDALONE_PROBE_ERROR',
  STANDALONE_PROBE_COOKING_REPORT: 'STANDALONE_PROBE_COOKING_REPORT',
} as const;
export type ProbeDrawerContentType = keyof typeof ProbeDrawerContentType;

interface ProbeAccessoryHeaderProps extends Pick<OwnHeaderProps, 'title' | 'route' | 'favorite' | 'isFavorite'> {
  drawerContentType?: ProbeDrawerContentType;
  previousRoute?: string;
  /** Stored in the probes' slice, as the help opens on the previous page after navigating back. */
  helpModal: boolean;
  setShowHelpModal: (isShown: boolean) => void;
}

/** Long enough for the page's closing transition. */
const HELP_AFTER_MS = 400;

/**
 * Replace the default texts of the contact options in the assistance block.
 */
const labels = {
  call: 'ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.ASSISTANCE_OPERATOR',
  chat: 'ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.ASSISTANCE_MESSAGE',
};

const serviceButton = (onPress: () => void) =>
  barButton('icon.cross.desk-service', 'ENROLLMENT_HELP.CONTACT_SUPPORT', onPress);

/** Above the pages on which a probe is paired, and its reports. */
export function ProbeAccessoryHeader(props: ProbeAccessoryHeaderProps) {
  const { title, route, drawerContentType, previousRoute, favorite, isFavorite, helpModal, setShowHelpModal } = props;
  const dispatch = useAppDispatch();

  // `then` runs right after the request to go back, without waiting for the transition. It is
  // skipped when the way leads home, as there is no previous page left to act on.
  function backAnd(then?: () => void) {
    // The enrollment data is reset before going home, so that the abandoned attempt doesn't remain
    // in the store.
    if (previousRoute === 'BleActivation') {
      dispatch(enrollmentActions.resetEnrollmentData({}));
      return goHome();
    }
    NavigationService.goBack();
    then?.();
  }

  // Keyed by content type, with all three built on each render and at most one shown. Without a
  // content type the bar has no right-hand button.
  const buttons = {
    STANDALONE_PROBE_SCAN: helpButton(() => backAnd()),
    STANDALONE_PROBE_ERROR: serviceButton(() => backAnd(() => setTimeout(() => setShowHelpModal(true), HELP_AFTER_MS))),
    STANDALONE_PROBE_COOKING_REPORT: favouriteButton(isFavorite, () => {
      // The page's own handler runs before the header's. Both are optional, so a press without
      // either does nothing.
      route.params?.editItem?.();
      favorite?.();
    }),
  };
  return (
    <>
      <HeaderBar
        title={title}
        onLeft={() => backAnd()}
        buttons={drawerContentType ? [buttons[drawerContentType]] : []}
      />
      <HelpDrawer
        title="ENROLLMENT_COMMON.HEADER_INFO.TITLE"
        isVisible={helpModal}
        onClose={() => setShowHelpModal(false)}
      >
        <Assistance description="ENROLLMENT_COMMON.BLE_RADAR_STATUS.HELP_DRAWER_DESCRIPTION" labels={labels} />
      </HelpDrawer>
    </>
  );
}
