/*
 * Shows a popup about a reported fault, with one button that leads to troubleshooting and one that
 * cancels. Visibility belongs to the parent: the popup only asks to be hidden through
 * `setShowErrorModal`, and stays open until `showErrorModal` changes.
 */
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import type { Assets } from '@/services/configuration/model/Configuration';

interface Props {
  showErrorModal: boolean;
  /**
   * Called with `false` only; opening the popup is up to the parent.
   */
  setShowErrorModal: (isVisible: boolean) => void;
  /** The catalogue of pictures. */
  getAssets?: Assets;
  /**
   * Passed on as a whole list under `errorCode`, or as undefined if there is none.
   */
  errors?: readonly string[];
}

/**
 * Walks down the catalogue one name at a time, here to `DASHBOARD.REF.ERROR_ALERT`, and reads
 * `assetPath` there. If the catalogue or a step is missing, the result is undefined instead of an
 * exception.
 */
const assetAt = (assets: Assets | undefined, ...path: string[]) =>
  path.reduce<Assets | undefined>((area, name) => area?.[name] as Assets | undefined, assets)?.assetPath;

/** Tells that an appliance reports a fault, and leads to its remedy. */
export function ErrorModal({ showErrorModal, setShowErrorModal, getAssets, errors }: Props) {
  const close = () => setShowErrorModal(false);
  const showError = () => {
    NavigationService.navigate(Screen.ApplianceHelp, {
      tutorial: TutorialParamsApplianceHelp.TROUBLESHOOTING,
      errorCode: errors,
    });
    close();
  };
  return (
    <Popup.Standard
      isVisible={showErrorModal}
      onCloseHandler={close}
      mediaUrl={assetAt(getAssets, 'DASHBOARD', 'REF', 'ERROR_ALERT')}
      contents={[
        {
          title: translate('GLOBALS.APPLIANCE_STATUS.DETECTED_ERROR'),
          description: translate('GLOBALS.APPLIANCE_STATUS.DETECTED_ERROR_SUBTITLE'),
        },
      ]}
      primaryButton={{ label: translate('GLOBALS.GENERAL.VIEW_ERROR'), onPress: showError }}
      ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: close }}
    />
  );
}
