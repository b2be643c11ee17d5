/*
 * Picks a spreadsheet and starts its import into the active cellar. A picked file is either
 * rejected, imported at once or held until a question is confirmed, depending on its size and on
 * whether the cellar has wines to lose. Starting an import and failing to pick a file both end in
 * `leave`, which opens the wine list, where the outcome is shown. The slice carries the sheet, the
 * loading flag and the status across to that page.
 */
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxEmbedded } from '@/_shared/design-system/components/charts/InfoBoxEmbedded';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { mimeTypeOf } from '@/platform/files/mimeTypes';
import { outside } from '@/platform/files/outside';
import { showWines } from '../detail/showWines';
import { RestoreStatus } from '../model/wineEnums';
import { wineCellarSlice, type PickedSheet } from '../state/wineCellarSlice';
import { getLoadedWines } from '../state/wineSelectors';

const { actions, selectors } = wineCellarSlice;
/**
 * The order gives the numbers on the page, and each name completes a translation key: 'CHOOSE' is
 * shown as 2 with the text of STEP_CHOOSE.
 */
const steps = ['EXPORT', 'CHOOSE', 'WAIT'] as const;
/**
 * An ending without a known type is left out, as the empty array adds nothing to the flat list.
 */
const sheets = ['xls', 'xlsx'].flatMap((ending) => mimeTypeOf(ending) ?? []);

/** Imports a spreadsheet into the active cellar's wine list. The result is shown on the list's page. */
export function RestoreWineList() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const outsideDemo = useOutsideDemo();
  // Read from the store because an import goes on after this page is left; the button is still
  // busy if the person returns meanwhile.
  const isLoading = useAppSelector(selectors.getRestoreLoading);

  // Only wines that are in the list already can lose anything.
  const isEmpty = useAppSelector((state) => getLoadedWines(state)?.length === 0);
  // The sheet that waits for an answer to the question. While it is set, the dialog is open.
  const [chosen, setChosen] = useState<PickedSheet>();

  // Notes which cellar the outcome belongs to before the list page opens.
  function leave() {
    dispatch(actions.setRestoredCellar(macAddress));
    showWines();
  }
  // The order matters: `restoreWineList` carries no data, so the sheet has to be in the store
  // first, and loading is set before the list page shows. The page is left without waiting for the
  // result.
  function restore(sheet: PickedSheet) {
    dispatch(actions.setWineListToUpload(sheet));
    dispatch(actions.setRestoreLoading(true));
    dispatch(actions.restoreWineList());
    leave();
  }
  // Reports a problem found before any upload, so no request is made and only a status is stored.
  function fail(status: RestoreStatus) {
    dispatch(actions.setRestoreStatus(status));
    leave();
  }

  // Dismissing the file picker, a bad file and an error are handled apart: the first changes
  // nothing, the others lead to the list with a status.
  async function choose() {
    try {
      const file = await outside.pick(sheets);
      if (!file) return;
      // Just the address and the name are stored; the size serves the check below and is then
      // dropped.
      const sheet = { uri: file.uri, name: file.name };
      // Only a size of exactly 0 is rejected, so a file of unknown size goes on. `isEmpty` is also
      // false while the wines aren't loaded, in which case the person is asked to be on the
      // cautious side.
      if (file.size === 0) fail(RestoreStatus.EMPTY_FILE);
      else if (isEmpty) restore(sheet);
      else setChosen(sheet);
    } catch (error) {
      // The cause goes to the log, while the list page gets a general status.
      logger.warn('The spreadsheet could not be picked', error);
      fail(RestoreStatus.GENERIC_ERROR);
    }
  }

  return (
    <PageFrame
      title={translate('WINE_MENU.RESTORE')}
      buttons={{
        buttonPrimary: {
          label: translate('WC.RESTORE_WINE_LIST.CHOOSE_FILE'),
          isLoading,
          // Opens the file picker and not the import, which may still need the dialog's answer.
          onPress: () => outsideDemo(choose),
          testID: 'choose-sheet',
        },
      }}
    >
      <PagePicture name="wine-restore" />
      <Box gap={20}>
        {steps.map((step, index) => (
          <Box key={step} flexDirection="row" alignItems="center" gap={12}>
            <Box
              alignItems="center"
              justifyContent="center"
              width={36}
              height={36}
              borderWidth={2}
              borderRadius={18}
              borderColor={colors.veniceBlu}
            >
              <Typography variant="body_md_bold" color={colors.veniceBlu}>
                {String(index + 1)}
              </Typography>
            </Box>
            <Typography variant="body_md_regular" style={{ flex: 1 }}>
              {translate(`WC.RESTORE_WINE_LIST.STEP_${step}`)}
            </Typography>
          </Box>
        ))}
      </Box>
      <InfoBoxEmbedded label={translate('WC.RESTORE_WINE_LIST.INFO')} />
      {chosen && (
        <QuestionDialog
          title={translate('WC.RESTORE_WINE_LIST.QUESTION')}
          description={translate('WC.RESTORE_WINE_LIST.INFO')}
          button={{ label: translate('WC.RESTORE_WINE_LIST.CONFIRM'), variant: 'dangerPrimary' }}
          onAnswer={(isConfirmed) => (isConfirmed ? restore(chosen) : setChosen(undefined))}
        />
      )}
    </PageFrame>
  );
}
