/*
 * Shows sample voice commands in groups, each group in an accordion of which at most one is open.
 * The groups come from the model, and their texts are looked up under keys built from the group's
 * id and the command. As long as no assistant is linked, the page also has a button that leads to
 * the list of assistants.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Glyph } from '@/_shared/kuv-ui/components/visuals/Glyph';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { AnimatedAccordion } from './components/AnimatedAccordion';
import { voiceCommands } from './model/voiceCommands';

/** What can be said to a linked assistant. */
export function ShowcaseSmartApplianceCommandsScreen() {
  // The smartHomeLinkVerify epic sets this to true when at least one assistant is linked,
  // whichever it is; the button below then goes away.
  const isLinked = useAppSelector(authSlice.selectors.smartHomeLinked);
  // The id of the open group, or undefined when all are closed. One value instead of a flag per
  // group is what closes the old group as another opens: with 'a' open, pressing 'b' stores 'b',
  // and pressing 'b' again stores undefined.
  const [open, setOpen] = useState<string>();
  // Ids must be unique across groups, and commands within a group, as they serve as React keys.
  // They are also part of the translation keys: id 'a' with command 'b' reads
  // ASSISTANTS.COMMANDS.a_b_TITLE and ASSISTANTS.COMMANDS.a_b_DESCRIPTION, so renaming either one
  // means renaming the texts too.
  return (
    <PageFrame
      title={translate('ASSISTANTS.SHOWCASE_TITLE')}
      subtitle={translate('ASSISTANTS.SHOWCASE_SUBTITLE')}
      buttons={
        isLinked
          ? undefined
          : {
              buttonPrimary: {
                variant: 'primaryBrand',
                label: translate('ASSISTANTS.CHOOSE'),
                onPress: () => NavigationService.navigate('LinkSmartHomeAssistant'),
              },
            }
      }
    >
      <Box gap={8}>
        {voiceCommands.map(({ id, titleKey, icon, commands }) => (
          <Box
            key={id}
            overflow="hidden"
            borderRadiusKey="kuv_sem_border_radius_lg"
            backgroundColor={colors.solidWhite}
          >
            <AnimatedAccordion
              open={open === id}
              onPress={() => setOpen(open === id ? undefined : id)}
              header={
                <Box flexDirection="row" alignItems="center" gap={12}>
                  <Box borderRadius={12} backgroundColor={colors.cararra} padding={4}>
                    <Glyph name={icon} style={{ fontSize: 40 }} />
                  </Box>
                  <Box flex={1}>
                    <Typography variant="body_md_bold">{translate(titleKey)}</Typography>
                  </Box>
                </Box>
              }
              content={
                <Box gap={16} padding={16} paddingTop={4}>
                  {commands.map((command) => (
                    <Box key={command} gap={2}>
                      <Typography variant="body_md_bold">
                        {translate(`ASSISTANTS.COMMANDS.${id}_${command}_TITLE`)}
                      </Typography>
                      <Typography variant="body_md_regular">
                        {translate(`ASSISTANTS.COMMANDS.${id}_${command}_DESCRIPTION`)}
                      </Typography>
                    </Box>
                  ))}
                </Box>
              }
            />
          </Box>
        ))}
      </Box>
    </PageFrame>
  );
}
