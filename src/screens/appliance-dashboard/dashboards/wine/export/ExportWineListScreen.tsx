/*
 * Lets a person choose a file format, requests the export and offers the finished file in a modal.
 * The request, its loading flag and the resulting URL live in the wine cellar slice, while the
 * choice and the format requested live in the page. Comparing the two tells an answer to this
 * page's request from a result that was already in the store.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { ExportWineListFormat } from '../model/wineEnums';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { ExportWineListModal } from './components/ExportWineListModal';

const { actions, selectors } = wineCellarSlice;

/**
 * Holds translation keys, which are translated on each render and not once when the module loads.
 */
const formats = [
  {
    value: ExportWineListFormat.PDF,
    label: 'WC.SHARE_WINE_LIST.PDF_OPTION',
    description: 'WC.SHARE_WINE_LIST.PDF_USE',
  },
  {
    value: ExportWineListFormat.XLS,
    label: 'WC.SHARE_WINE_LIST.XLS_OPTION',
    description: 'WC.SHARE_WINE_LIST.XLS_USE',
  },
] as const;

/** Exports the active cellar's wine list to a file. */
export function ExportWineList() {
  const dispatch = useAppDispatch();
  const cellarId = useMacAddress();
  const outsideDemo = useOutsideDemo();
  const isLoading = useAppSelector(selectors.getExportWineListLoading);
  // May still be the file of an earlier export, so it isn't enough on its own to open the modal.
  const url = useAppSelector(selectors.getWineListUrl);
  /** The response may have no file. */
  const hasFailed = useAppSelector(selectors.getExportError) || !url;
  // One format is preselected, so the button has something to request from the start.
  const [format, setFormat] = useState<ExportWineListFormat>(ExportWineListFormat.PDF);
  /** The format that was requested on this page. Files of an earlier request aren't offered. */
  const [wanted, setWanted] = useState<ExportWineListFormat>();
  // True once a request from this page has ended, well or badly. Closing the modal clears
  // `wanted`, which hides the file although its URL stays in the store.
  const isAnswered = wanted !== undefined && !isLoading;

  // Loading is set here along with `wanted`: if it were still false, the page would take an old
  // URL or error for the answer.
  function make() {
    // Remembers the format as it was requested. A different choice made afterwards doesn't change
    // the format given to the modal.
    setWanted(format);
    dispatch(actions.setExportLoading(true));
    dispatch(actions.exportWineList({ cellarId, format }));
  }

  // The note gets `false` only after a failed answer. During a new attempt `isAnswered` is false,
  // so the old failure disappears.
  return (
    <PageFrame
      title={translate('WINE_MENU.EXPORT')}
      subtitle={translate('WC.EXPORT_WINE_LIST.DESCRIPTION')}
      buttons={{
        buttonPrimary: {
          label: translate('WC.EXPORT_WINE_LIST.CONFIRM'),
          isLoading,
          onPress: () => outsideDemo(make),
          testID: 'export',
        },
      }}
    >
      <NotSavedNote outcome={isAnswered && hasFailed ? false : undefined} />
      <PagePicture name="wine-export" />
      <OneChoice
        choices={formats.map(({ value, label, description }) => ({
          value,
          label: translate(label),
          description: translate(description),
        }))}
        value={format}
        onChange={setFormat}
        accessibilityLabel={translate('WINE_MENU.EXPORT')}
      />
      {isAnswered && url && (
        <ExportWineListModal exportFormat={wanted} exportUrl={url} onClose={() => setWanted(undefined)} />
      )}
    </PageFrame>
  );
}
