/*
 * Shows the partner on the home: the score if statistics are found, else an invitation to join,
 * both with the same press handler. A press empties the stored link and requests a new one; an
 * effect then navigates or reports the failure once the store holds an answer. A ref shared by
 * press, effect and focus cleanup tells whether an answer is still awaited.
 */
import { memo, useCallback, useEffect, useRef } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { Box } from '@/_shared/design-system/components/Box';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { GAMIFICATION_KEY, gamificationSlice } from '@/screens/content/gamification/state/gamificationSlice';
import { HeaderHub } from '../components/HeaderHub';
import { PartnerScore } from './PartnerScore';

const { actions, selectors } = gamificationSlice;

interface SectionProps {
  /** Tells that the partner's pages can't be reached. */
  setIsVisibleGamificationSnackbar: (isVisible: boolean) => void;
}

/** The link is personal and expires soon, so a new one is requested each time. */
function useOpenPartner(onUnreachable: (isUnreachable: true) => void) {
  const dispatch = useAppDispatch();
  const userLink = useAppSelector(selectors.getGamificationUserLink);
  // A ref, as changing it needs no render and the effect must see its current value.
  const isAwaited = useRef(false);

  useEffect(() => {
    // Neither link nor error means that the request is still under way.
    if (!isAwaited.current || (!userLink.link && !userLink.error)) return;
    // Cleared before acting, so that a later change of the stored link doesn't navigate again.
    isAwaited.current = false;
    if (userLink.link) NavigationService.navigate('VIzevaWebview');
    else onUnreachable(true);
  }, [userLink, onUnreachable]);

  // A link that comes late must not lead away from another page.
  useFocusEffect(useCallback(() => () => void (isAwaited.current = false), []));

  return () => {
    // Removes the former link or error before the wait begins, so that the effect can't take it
    // for the new answer.
    dispatch(actions.storeGamificationUserLink({ link: '', error: null }));
    isAwaited.current = true;
    dispatch(actions.retrieveGamificationUserLink(GAMIFICATION_KEY.VIZEVA));
  };
}

function Section({ setIsVisibleGamificationSnackbar }: SectionProps) {
  const dispatch = useAppDispatch();
  const statistics = useAppSelector(selectors.getGamificationUserStatistics);
  const open = useOpenPartner(setIsVisibleGamificationSnackbar);

  // Runs when the section mounts, so no statistics are requested unless the partner is offered.
  useEffect(() => {
    dispatch(actions.retrieveGamificationUserStatistics(GAMIFICATION_KEY.VIZEVA));
  }, [dispatch]);

  return (
    <Box gap={4}>
      <HeaderHub title={translate('GAMIFICATION.VIZEVA.HUB_SECTION_TITLE')} />
      {statistics.found ? (
        <PartnerScore score={statistics} onPress={open} />
      ) : (
        <ItemSemantic
          title={translate('GAMIFICATION.VIZEVA.JOIN')}
          description={translate('GAMIFICATION.VIZEVA.JOIN_DESCRIPTION')}
          leadingIcon={{ iconMonochromeName: 'icon.vizeva.seeds' }}
          interactionType="navigation"
          onPress={open}
          testID="partner-join"
        />
      )}
    </Box>
  );
}

/** Only rendered if the cloud offers the partner to this person. */
export const HubGamificationSection = memo(function HubGamificationSection(props: SectionProps) {
  // A missing list of providers compares as undefined > 0, which is false, so the section stays
  // hidden.
  const isOffered = useAppSelector((state) => selectors.getGamificationAppConfig(state).providers?.length > 0);
  return isOffered ? <Section {...props} /> : null;
});
