/*
 * Shows the history of notices in sections by day, and lets the person mark entries as read or
 * delete several at once. The entries and the state of their loading come from the notifications
 * slice; what is being chosen lives in `useChoice`. The menu either dispatches a change at once or
 * begins a choice, during which rows get checkboxes and the page gets buttons that act on the
 * chosen ids. Changes are dispatched as actions, and the list is drawn again from the store.
 */
import { useEffect, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { nearDayText } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useForeground } from '@/app/core/useForeground';
import { useToday } from '@/app/core/useToday';
import { useNetwork } from '@/app/frame/utils/useNetwork';
import { ConnectionStatus } from '@/services/model/utilsRecords';
import { changeHistory } from '../history/changeHistory';
import { idOf, MultipleModeSelection } from '../model/notificationRecords';
import { getShownNotifications } from '../state/historyGroups';
import { notificationsSlice } from '../state/notificationsSlice';
import { HistoryRow } from './components/HistoryRow';
import { entriesOf } from './model/byDay';
import { useChoice } from './useChoice';

const { actions, selectors } = notificationsSlice;
const { DELETE, SET_AS_READ, SET_ALL_AS_READ } = MultipleModeSelection;

const menuTexts = {
  SET_ALL_AS_READ: 'NOTICES.CENTRE.READ_ALL',
  SET_AS_READ: 'NOTICES.CENTRE.CHOOSE_TO_READ',
  DELETE: 'NOTICES.CENTRE.CHOOSE_TO_DELETE',
};

/** What an appliance has told, day by day. */
export function NotificationsScreen() {
  const dispatch = useAppDispatch();
  const today = useToday();
  const groups = useAppSelector(getShownNotifications);
  const historyStatus = useAppSelector(selectors.getHistoryStatus);
  const loading = useAppSelector(selectors.loading);
  const hasChangeFailed = useAppSelector(selectors.hasChangeFailed);
  const isOffline = useNetwork().networkStatus === ConnectionStatus.DISCONNECTED;
  // The groups as one flat list, for counting and choosing; the list below still draws the groups.
  const entries = entriesOf(groups);
  const unread = entries.filter(({ readed }) => !readed).map(idOf);
  // `mode` is unset while nothing is being chosen. `offered` holds the ids that may be chosen in
  // this mode: only their rows get a checkbox, and choosing all means exactly these.
  const { mode, ids, offered, ...choice } = useChoice(entries);
  const [isMenuOpen, setMenuOpen] = useState(false);

  const retry = () => dispatch(actions.retrieveNotifications(undefined));
  // Runs on mount and again whenever the connection is lost or comes back, so the history is
  // fetched anew after a gap without a press on retry. `void` keeps the result of the dispatch
  // from being returned, as React would take it for a cleanup function.
  useEffect(() => void dispatch(actions.retrieveNotifications(undefined)), [dispatch, isOffline]);
  // Unlike the first load and a retry, this one passes `noLoader`, since the person may already be
  // looking at the list.
  useForeground(() => dispatch(actions.retrieveNotifications({ noLoader: true })));

  // With nothing unread, the two entries for reading would have no effect, so only deleting is
  // left.
  const menu = unread.length > 0 ? [SET_ALL_AS_READ, SET_AS_READ, DELETE] : [DELETE];
  // Deleting and marking some as read need a choice first. Marking all needs none and is
  // dispatched at once, with the ids that are unread in this render.
  const pick = ({ id: picked }: { id: string | number }) => {
    setMenuOpen(false);
    if (picked === DELETE || picked === SET_AS_READ) choice.begin(picked);
    else dispatch(actions.setAllAsReadNotification({ ids: unread }));
  };

  // Without a mode this is falsy and the page has no buttons. With one, the first button carries
  // the number of chosen entries and stays disabled while that is 0.
  const buttons: PageFrameProps['buttons'] = mode && {
    buttonPrimary: {
      label: translate(mode === DELETE ? 'NOTICES.CENTRE.DELETE' : 'NOTICES.CENTRE.READ', { count: ids.length }),
      variant: mode === DELETE ? 'dangerPrimary' : 'primaryNeutral',
      isLoading: loading,
      isDisabled: ids.length === 0,
      disabledReason: translate('NOTICES.CENTRE.CHOOSE_FIRST'),
      onPress: () => dispatch(changeHistory(actions.setAsReadOrDeleteMultipleNotification({ actionType: mode, ids }))),
    },
    buttonSecondary: { label: translate('GLOBALS.GENERAL.CANCEL'), onPress: choice.end },
  };

  // The order decides. Entries that are there win over any trouble, so a failed reload doesn't
  // hide them. A history that was read and has none is empty, even offline. Only then does the
  // missing connection count. 'unread' is taken as loading, because the first render comes before
  // the effect has asked for anything; otherwise the page would begin as failed.
  function statusOfPage(): PageFrameProps['status'] {
    if (entries.length > 0) return undefined;
    if (historyStatus === 'read') return 'empty';
    if (isOffline) return 'offline';
    return loading || historyStatus === 'unread' ? 'loading' : 'failed';
  }
  // Either false or a text key. It matters when older entries are still shown after a failed load,
  // as `statusOfPage` then reports nothing.
  const isOld = historyStatus === 'failed' && 'NOTICES.CENTRE.OLD';
  // Only one warning fits: a change that failed comes before a list that is out of date.
  const trouble = hasChangeFailed ? 'NOTICES.CENTRE.NOT_CHANGED' : isOld;

  return (
    <>
      <PageFrame
        title={translate('NOTICES.CENTRE.TITLE')}
        isScrollable={false}
        status={statusOfPage()}
        onRetry={retry}
        skeleton={[0, 1, 2].map((row) => (
          <SkeletonRow key={row} />
        ))}
        emptyState={{
          illustrationName: 'NO_NOTIFICATIONS',
          title: translate('NOTICES.CENTRE.EMPTY_TITLE'),
          description: translate('NOTICES.CENTRE.EMPTY_DESCRIPTION'),
        }}
        action={
          mode || entries.length === 0
            ? undefined
            : {
                iconMonochromeName: 'icon.cross.more',
                accessibilityLabel: translate('NOTICES.CENTRE.MENU'),
                onPress: () => setMenuOpen(true),
              }
        }
        buttons={buttons}
      >
        <Box flex={1} gap={8}>
          {trouble && <InfoBox.Standalone type="warning" description={translate(trouble)} />}
          {mode && (
            <Checkbox
              label={translate('NOTICES.CENTRE.CHOOSE_ALL')}
              isSelected={ids.length > 0 && ids.length === offered.length}
              onPress={(isAll) => choice.choose(isAll ? offered : [])}
            />
          )}
          <SectionList
            sections={groups}
            keyExtractor={({ data }) => idOf(data)}
            stickySectionHeadersEnabled={false}
            initialNumToRender={8}
            // Choosing several changes all rows that are rendered.
            windowSize={5}
            contentContainerStyle={styles.list}
            renderSectionHeader={({ section }) => (
              <Typography variant="title_xs" headingLevel={2} style={styles.cell}>
                {nearDayText(section.timestamp, today)}
              </Typography>
            )}
            renderItem={({ item: { data: entry } }) => {
              const id = idOf(entry);
              // Built for each row, but handed on only while choosing and if the entry is offered.
              // The other rows get undefined and so keep their swipes and buttons.
              const own = { isSelected: ids.includes(id), toggle: () => choice.toggle(id) };
              return (
                <View style={styles.cell}>
                  <HistoryRow entry={entry} choice={mode && offered.includes(id) ? own : undefined} />
                </View>
              );
            }}
            renderSectionFooter={() => <View style={styles.cell} />}
          />
        </Box>
      </PageFrame>
      <BottomSheet.Select
        title={translate('NOTICES.CENTRE.TITLE')}
        isVisible={isMenuOpen}
        onClose={() => setMenuOpen(false)}
        options={menu.map((id) => ({ id, label: translate(menuTexts[id]) }))}
        onSelect={pick}
      />
    </>
  );
}

/**
 * Header, row and footer share the same padding. The last row of a day is followed by its own 8
 * and the empty footer's 8, so 16 separate it from the next day.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 16 },
  // A `gap` isn't measured with the cells, so the list would change its length while it's scrolled.
  cell: { paddingBottom: 8 },
});
