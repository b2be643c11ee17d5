/*
 * Lists the modes with their state, and leads from each to the page that comes next for it.
 * `useModesStatus` sums up the reads for the frame, while each `ModeEntry` looks up the progress
 * of its own mode, so a failed read marks just that row. The privacy states are requested when the
 * page opens.
 */
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { StaleWhileOffline } from '../../../../components/StaleWhileOffline';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { SECTION_NAME } from '../model/modes';
import { nextPage } from '../nextPage';
import { ProactivePicture } from '../ProactivePicture';
import { useProfileHabitPermission } from '../useProfileHabitPermission';
import { modeRows } from './modeRows';
import { useModesStatus } from './useModesStatus';

const { actions } = refrigeratorSlice;
const modes = Object.values(SECTION_NAME);

function ModeEntry({ mode }: { mode: SECTION_NAME }) {
  const { icon, title, summary, select } = modeRows[mode];
  // Has a value even if the mode was never read, so "on" or "off" is shown only once its progress
  // is `done`.
  const { isOn } = useAppSelector(select, shallowEqual);
  // The target is worked out from the current state, so it may change while the list is open.
  const next = useAppSelector((state) => nextPage[mode](state));
  // Also false for `waiting`, not just for `failed`: the failure text would show during a read if
  // the frame already drew the rows.
  const isRead = useAppSelector((state) => refrigeratorSlice.selectors.getModeRead(state, mode) === 'done');
  return (
    <Item.Semantic
      interactionType="navigation"
      leadingIcon={{ iconMonochromeName: icon }}
      title={translate(title)}
      description={translate(isRead ? summary : 'DS.PAGE.FAILED_TITLE')}
      feedback={isRead ? { label: translate(isOn ? 'GLOBALS.GENERAL.ON' : 'GLOBALS.GENERAL.OFF') } : undefined}
      onPress={() => NavigationService.navigate(next)}
    />
  );
}

export function ProactiveTemperatureSection() {
  const dispatch = useAppDispatch();
  const { status, onRetry } = useModesStatus(...modes);
  useProfileHabitPermission();
  // Runs once per mount, as the store's `dispatch` stays the same. The frame's status comes from
  // the modes alone and doesn't include these requests.
  useEffect(() => {
    dispatch(actions.retrieveProactiveTemperaturePrivacy());
    dispatch(actions.retrieveProactiveTemperatureWeatherPrivacy());
    dispatch(actions.retrieveProactiveTemperatureHabitsPrivacy());
  }, [dispatch]);

  return (
    <PageFrame
      title={translate('REF.DASHBOARD_MENU.PROACTIVE_TEMPERATURE')}
      subtitle={translate('REF.PROACTIVE.SUBTITLE')}
      // A mode that couldn't be read says so itself. Its page can be opened all the same, and tries again.
      status={status === 'failed' ? undefined : status}
      onRetry={onRetry}
      skeleton={modes.map((mode) => (
        <SkeletonRow key={mode} />
      ))}
    >
      <StaleWhileOffline />
      <ProactivePicture name="proactive-cooling" />
      <List.Item>
        {modes.map((mode) => (
          <ModeEntry key={mode} mode={mode} />
        ))}
      </List.Item>
    </PageFrame>
  );
}
