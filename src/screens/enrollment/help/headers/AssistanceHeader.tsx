/*
 * Renders a header whose help drawer takes its texts from the route's header props and whose exits
 * can ask for confirmation. The props decide which buttons appear and whether a press uses the
 * caller's handler or the default one. Leaving through the close button goes through
 * useQuitQuestion, whose popup is rendered here as `question`, while the drawer's visibility is
 * local state.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { HeaderTypes, type HeaderProps } from '@/app/frame/headers/model/RouteHeader';
import type { OwnHeaderProps } from '@/app/frame/headers/ownHeaders';
import { goHome } from '@/app/frame/navigation/goHome';
import { Assistance } from '../contact/Assistance';
import { closeButton, favouriteButton, HeaderBar, helpButton } from './HeaderBar';
import { HelpDrawer } from './HelpDrawer';
import { useQuitQuestion } from './useQuitQuestion';

/** A translation of a single space means that the text doesn't apply; the default is used instead. */
function textOr(key: string | undefined, usual: string) {
  // With no key the usual text is translated directly. A key whose translation is ' ' or 'N/A'
  // falls back to the usual text as well, so a section isn't left with a blank heading.
  const text = translate(key ?? usual);
  return text.trim() === '' || text === 'N/A' ? translate(usual) : text;
}

const Section = ({ title, description }: { title: string; description: string }) => (
  <Box gap={4}>
    <Typography variant="body_md_bold">{title}</Typography>
    <Typography variant="body_md_regular">{description}</Typography>
  </Box>
);

/**
 * Chooses the drawer's content. The second default section is shown only if the route gives
 * neither a title nor a description; with just one of them, the other is filled in from the first
 * default section.
 */
function Help({ headerType, titleDrawer, descriptionDrawer }: HeaderProps) {
  if (headerType === HeaderTypes.DOSIVANT)
    return (
      <Assistance title="GLOBALS.GENERAL.KUVA_SSISTANCE" description="GLOBALS.GENERAL.OPERATOR_REQUEST" isAlwaysShown />
    );
  return (
    <>
      <Section
        title={textOr(titleDrawer, 'ENROLLMENT_COMMON.DRAWER_MOCK.FIRST_SECTION_TITLE')}
        description={textOr(descriptionDrawer, 'ENROLLMENT_COMMON.DRAWER_MOCK.FIRST_SECTION_DESCRIPTION')}
      />
      {!titleDrawer && !descriptionDrawer && (
        <Section
          title={translate('ENROLLMENT_COMMON.DRAWER_MOCK.SECOND_SECTION_TITLE')}
          description={translate('ENROLLMENT_COMMON.DRAWER_MOCK.SECOND_SECTION_DESCRIPTION')}
        />
      )}
    </>
  );
}

/** A header with help and a confirmation before leaving. Without a left slot, the close button is on the right. */
export function AssistanceHeader(props: OwnHeaderProps) {
  const { title, subtitle, favorite, isFavorite, onPressInfo, onPressLeft, confirmBack } = props;
  const { hideLeftSlot, hideRightSlot, hideDoubleRightSlot } = props;
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const { question, ask } = useQuitQuestion(props);

  // The caller's onPressLeft, or else going home, is handed over to be run after the confirmation.
  const askToLeave = () => ask(onPressLeft ?? goHome);
  // Without confirmBack the back button acts at once, and its default is one step back, whereas
  // the confirmed way defaults to going home.
  const back = confirmBack ? askToLeave : (onPressLeft ?? NavigationService.goBack);
  // A favourite handler takes the place of the help button, so such a header has no button to open
  // the drawer. onPressInfo keeps the help button but replaces opening the drawer.
  const own = favorite ? favouriteButton(isFavorite, favorite) : helpButton(onPressInfo ?? (() => setIsHelpOpen(true)));
  // The close button appears here only without a left slot. hideDoubleRightSlot then cuts the
  // first entry, so [help, close] becomes [close]; with a left slot that flag changes nothing.
  const buttons = hideLeftSlot ? [own, closeButton(askToLeave)].slice(hideDoubleRightSlot ? 1 : 0) : [own];
  return (
    <>
      <HeaderBar
        title={title}
        onLeft={hideLeftSlot ? undefined : () => back()}
        buttons={hideRightSlot ? [] : buttons}
      />
      {!!subtitle && (
        <Typography variant="body_sm_regular" textAlign="center">
          {translate(subtitle)}
        </Typography>
      )}
      <HelpDrawer
        title="ENROLLMENT_COMMON.HEADER_INFO.TITLE"
        isVisible={isHelpOpen}
        onClose={() => setIsHelpOpen(false)}
      >
        <Help {...props} />
      </HelpDrawer>
      {question}
    </>
  );
}
