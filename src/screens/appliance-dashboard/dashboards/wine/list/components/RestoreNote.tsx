/*
 * Tells the person how the import of a wine list is going, in a single box whose content follows
 * from three values in the wine cellar slice: the restored cellar, the loading flag and the
 * status. Nothing is drawn for another cellar, or while there is neither loading nor a status.
 * Closing the box clears the status in the store, which removes the box again.
 */
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { RestoreStatus } from '../../model/wineEnums';
import { wineCellarSlice } from '../../state/wineCellarSlice';

const { actions, selectors } = wineCellarSlice;

/**
 * The stage completes both text keys: 'READING' gives `WC.RESTORE_WINE_LIST.READING_TITLE` and
 * `..._DESCRIPTION`. A new status therefore needs two texts under its upper-case name.
 */
const textsOf = (stage: string) => ({
  title: translate(`WC.RESTORE_WINE_LIST.${stage}_TITLE`),
  description: translate(`WC.RESTORE_WINE_LIST.${stage}_DESCRIPTION`),
});

/** The progress and result of importing a file into the active cellar. */
export function RestoreNote() {
  const dispatch = useAppDispatch();
  const isOurs = useAppSelector(selectors.getRestoredCellar) === useMacAddress();
  const isLoading = useAppSelector(selectors.getRestoreLoading);
  const status = useAppSelector(selectors.getRestoreStatus);
  if (!isOurs) return null;
  // Checked before the status, so that a result still in the store doesn't show while a file is
  // being read.
  if (isLoading) return <InfoBoxStandalone {...textsOf('READING')} />;
  if (!status) return null;

  const hasWorked = status === RestoreStatus.SUCCESS;
  const close = () => void dispatch(actions.setRestoreStatus(undefined));
  const button = {
    label: translate(hasWorked ? 'GLOBALS.GENERAL.GOT_IT' : 'GLOBALS.GENERAL.TRY_AGAIN'),
    onPress() {
      // Clears the status first, so that the old failure isn't still there when the person comes
      // back from the import.
      close();
      if (!hasWorked) NavigationService.navigate('RestoreWineList');
    },
    testID: 'restore-told',
  };
  return (
    <InfoBoxStandalone
      type={hasWorked ? 'success' : 'error'}
      {...textsOf(status.toUpperCase())}
      button={button}
      onClose={hasWorked ? undefined : close}
    />
  );
}
