/*
 * Shows the camera's media by day under three tabs, and lets the user open, select, save, share or
 * delete them. The tab decides which selector supplies the days and whether the loading or failure
 * of films matters. A press opens a medium while nothing is selected and toggles it otherwise,
 * whereas a long press always toggles. With a selection, the header shows the count and a cancel
 * link, and the action buttons appear.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { DefaultHeader } from '@/_shared/kuv-ui/components/headers/DefaultHeader';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { PhotoLibrary, Timelapse } from '@/generated/icons/dishes';
import {
  getAppGalleryForMacAddressSorted,
  getAppGalleryPhotosForMacAddress,
  getAppGalleryTimelapsesForMacAddress,
} from '@/screens/content/gallery/gallerySelectors';
import { GALLERY_MEDIA_TYPE, type GalleryMedium } from '@/screens/content/gallery/model/GalleryMedia';
import { GALLERY_TAB_KEY, getFormattedDate, getGalleryMediaData, TutorialsType } from '../model/galleryMedia';
import { ActionButtons } from './ActionButtons';
import { CustomEmptyStateIconAndText } from './CustomEmptyStateIconAndText';
import { GalleryDays, WIDEST } from './GalleryDays';
import { RetentionNote } from './RetentionNote';
import { SpecialFeatureTutorials } from './SpecialFeatureTutorials';
import { useGalleryData } from './useGalleryData';
import { useSelection } from './useSelection';

/**
 * hasFilms is false for pictures, so that tab never shows that films are loading or have failed.
 */
const tabs = {
  ALL: { select: getAppGalleryForMacAddressSorted, Drawing: PhotoLibrary, hasFilms: true },
  PICTURES: { select: getAppGalleryPhotosForMacAddress, Drawing: PhotoLibrary, hasFilms: false },
  TIMELAPSES: { select: getAppGalleryTimelapsesForMacAddress, Drawing: Timelapse, hasFilms: true },
};

/**
 * With nothing selected this is the gallery's name. With 3 selected, a text such as "Selected"
 * becomes "3 selected", while one that already contains the 3 stays as it is.
 */
function titleOf(count: number) {
  if (count === 0) return translate('OV.DASHBOARD_MENU.GALLERY_CEW');
  const title = translate('DOSIVANT.TANK_REPLACEMENT.SELECTION_HEADER_TITLE', { count });
  // The maker's texts leave out the number.
  return title.includes(String(count)) ? title : `${count} ${title.toLowerCase()}`;
}

/** The photos and timelapses of the active oven's camera, grouped by day. */
export function AppGallery() {
  const { from } = useKuvRoute<'AppGallery'>().params ?? {};
  const [tab, setTab] = useState<GALLERY_TAB_KEY>(GALLERY_TAB_KEY.ALL);
  const { select, Drawing, hasFilms } = tabs[tab];
  const days = useAppSelector(select);
  const { isLoading, isDeleting, hasFailed, retrieveTimelapses } = useGalleryData();
  const { count, toggle, clear } = useSelection();
  const isFocused = useIsFocused();

  // While a medium's own page is open it's selected too, but the gallery isn't in selection mode then.
  const selected = isFocused ? count : 0;
  // Looks at all the camera's timelapses and not at the days of the tab, since photos alone can
  // fill the ALL tab.
  const hasNoFilm = useAppSelector((state) => getAppGalleryTimelapsesForMacAddress(state).length === 0);
  // A failed refresh isn't reported while older films can still be shown, nor during a new
  // attempt.
  const lacksFilms = hasFilms && hasNoFilm && hasFailed && !isLoading;

  function press(medium: GalleryMedium, date: string) {
    // The medium is toggled first in both cases, as its own page works on the selection too. The
    // count is still the one from this render: at 0 the press goes on to open the page, at 2 it
    // only changes the selection.
    toggle(medium, date);
    if (count > 0) return;
    const route = medium.mediaType === GALLERY_MEDIA_TYPE.PHOTO ? 'PhotoDetails' : 'VideoDetails';
    NavigationService.navigate(route, {
      ...getGalleryMediaData(medium),
      date,
      formattedDate: getFormattedDate(date),
      from,
    });
  }

  function leave() {
    // The selection is cleared before leaving, so that nothing stays checked behind the user's
    // back. Without a page to return to, the dashboard is shown.
    clear();
    if (from) NavigationService.navigate(from);
    else showDashboard();
  }

  /** Clear the selection, so that media on the hidden tab aren't deleted too. */
  function showTab(next: GALLERY_TAB_KEY) {
    clear();
    setTab(next);
  }

  // Loading comes before failure, so a retry replaces the error with the loading state. The result
  // is false when neither applies, and then the tab's own empty text is used.
  const status = hasFilms && isLoading ? 'loading' : lacksFilms && 'failed';
  const empty = status ? (
    <PageStatus status={status} onRetry={retrieveTimelapses} />
  ) : (
    <CustomEmptyStateIconAndText
      iconSvg={<Drawing fill={colors.veniceBlu} />}
      title={`APP_GALLERY.EMPTY.${tab}`}
      subtitle={`APP_GALLERY.EMPTY.${tab}_DESCRIPTION`}
    />
  );
  // The failure notice needs at least one day to stand above. Without any days, the empty element
  // already reports the failure and offers the retry, so it would appear twice.
  const header = (
    <>
      {lacksFilms && days.length > 0 && (
        <Box marginTop={16}>
          <InfoBoxStandalone
            title={translate('APP_GALLERY.FILMS_FAILED')}
            button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: retrieveTimelapses }}
          />
        </Box>
      )}
      {tab === GALLERY_TAB_KEY.TIMELAPSES && <RetentionNote />}
    </>
  );
  // When nothing is selected this is false, and the header falls back to a box of fixed width that
  // holds the spinner during a deletion.
  const cancel = selected > 0 && (
    <Box paddingRight={12}>
      <Button.Link label={translate('IH.BUTTONS.CANCEL')} onPress={clear} />
    </Box>
  );

  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <DefaultHeader
        back
        title={titleOf(selected)}
        leftAction={leave}
        rightComponent={cancel || <Box width={44}>{isDeleting && <Spinner size={24} color={colors.veniceBlu} />}</Box>}
      />
      <Box flex={1} width="100%" maxWidth={WIDEST} alignSelf="center">
        <TabBar
          tabs={Object.values(GALLERY_TAB_KEY).map((id) => ({ id, label: translate(`APP_GALLERY.TAB.${id}`) }))}
          selected={tab}
          onSelect={showTab}
        />
        <GalleryDays
          days={days}
          isSelecting={selected > 0}
          onPress={press}
          onLongPress={toggle}
          header={header}
          empty={empty}
        />
        {selected > 0 && <ActionButtons />}
      </Box>
      <SpecialFeatureTutorials type={TutorialsType.GALLERY_TIMELAPSE} isVisible={isFocused} />
    </Box>
  );
}
