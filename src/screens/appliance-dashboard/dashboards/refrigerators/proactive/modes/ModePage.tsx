/*
 * Draws the page that the modes share: a row of `modeRows` supplies the texts, the selector and
 * the request, and the page adds the switch, the card and the saving. A change is kept in
 * `lastWish` and `wish`, then `submit` runs `sendWish`. While that is running, the controls show
 * the wish, and otherwise the stored setting. A failed save therefore needs no undo step, since
 * the store still has the old values.
 */
import { useRef, useState, type ReactNode } from 'react';
import { shallowEqual } from 'react-redux';
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import type { AppThunk } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import { sendChange, type ChangeAnswer } from '@/app/frame/sendChange';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { StaleWhileOffline } from '../../../../components/StaleWhileOffline';
import { PolicyLink } from '../consent/PolicyLink';
import { SECTION_NAME } from '../model/modes';
import { ProactivePicture } from '../ProactivePicture';
import { modeRows, type ModeSetting } from './modeRows';
import { ProactiveModeCard } from './ProactiveModeCard';
import { useModesStatus } from './useModesStatus';

interface ModePageProps {
  mode: SECTION_NAME;
  /** A note about what prevents the mode from working. */
  note?: ReactNode;
  children?: ReactNode;
}

/**
 * Switches a mode on or off, and selects how it works. A change is shown while it's being saved, and reverted if the
 * request fails.
 */
export function ModePage({ mode, note, children }: ModePageProps) {
  const row = modeRows[mode];
  const macAddress = useMacAddress();
  const page = useModesStatus(mode);
  const isOffline = useIsOffline();
  // `shallowEqual` avoids drawing again if the selector returns a new object with the same fields.
  const saved = useAppSelector(row.select, shallowEqual);
  const [wish, setWish] = useState(saved);
  // A ref beside the state, as `sendWish` goes on after an await and must then see the newest
  // choice. `wish` would still be the value from the drawing that created the function.
  const lastWish = useRef(saved);
  const { submit, isSaving, outcome } = useChange();
  const { isOn, ...way } = isSaving ? wish : saved;
  const offline = isOffline ? translate('GENERAL_SETTINGS.OFFLINE') : undefined;

  /** What is chosen while this is being sent is sent after it, also if another refrigerator is open by then. */
  const sendWish: AppThunk<Promise<ChangeAnswer>> = async (dispatch, getState) => {
    const sent = lastWish.current;
    const isAccepted = await dispatch(sendChange(row.save(sent, macAddress, getState())));
    // Each change creates a new object, so comparing identities is enough. If "on" is being sent
    // and "off" is chosen meanwhile, `lastWish` is a different object and a second request sends
    // "off". After a refusal nothing more is sent.
    return isAccepted && sent !== lastWish.current ? dispatch(sendWish) : isAccepted;
  };
  function change(changed: Partial<ModeSetting>) {
    // Builds on what is shown, so a change during a save keeps the previous one: switching on and
    // then selecting `manual` results in a wish with both.
    lastWish.current = { isOn, ...way, ...changed };
    setWish(lastWish.current);
    submit(sendWish);
  }
  return (
    <PageFrame title={translate(row.title)} {...page} skeleton={<SkeletonRow />}>
      <StaleWhileOffline />
      {note}
      <Box gap={12}>
        <ProactivePicture name={row.picture} />
        <Typography variant="body_md_regular">{translate(row.description)}</Typography>
      </Box>
      <List.Item>
        <Item.Semantic
          interactionType="toggle"
          leadingIcon={{ iconMonochromeName: row.icon }}
          title={translate('REF.PROACTIVE.COOL_AHEAD')}
          isSelected={isOn}
          state={isSaving ? 'waiting' : undefined}
          isEnabledByChildren={!offline}
          disabledReason={offline}
          onPress={() => change({ isOn: !isOn })}
        />
      </List.Item>
      <NotSavedNote outcome={outcome} />
      <ProactiveModeCard
        {...way}
        onChange={change}
        disabledReason={offline ?? (isOn ? undefined : translate('REF.PROACTIVE.SWITCH_ON_FIRST'))}
      />
      {children}
      <PolicyLink />
    </PageFrame>
  );
}
