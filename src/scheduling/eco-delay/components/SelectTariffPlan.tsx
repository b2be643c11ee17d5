/*
 * Lists the tariff plans as cards and reports a pressed one straight to onSelect, with no button
 * to confirm it and no mark on an earlier choice. The cards come from tariffPlansContents, so a
 * plan added there appears here too. The only state is whether the popup that explains the plans
 * is open.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { DynamicCard } from '@/_shared/kuv-ui/components/kit/DynamicCard';
import { translate } from '@/app/core/translate';
import { IconEcoDelayStartConfig } from '@/media/icons/scheduleIcons';
import { tariffPlansContents, type EcoDelayTariffPlans } from '../model/vocabulary';

/**
 * Hands over the plan's value, single or multi, not its title. The setup looks up the suggested
 * hours by that value and moves on to the grid in the same call.
 */
export function SelectTariffPlan({ onSelect }: { onSelect: (plan: EcoDelayTariffPlans) => void }) {
  // Lasts only as long as the step is mounted, so the popup starts closed whenever the user comes
  // back to this step.
  const [isExplaining, setIsExplaining] = useState(false);
  const close = () => setIsExplaining(false);
  return (
    <Box gap={16}>
      <Box flexDirection="row" alignItems="center" gap={12}>
        <IconEcoDelayStartConfig />
        <Box flex={1}>
          <SectionTitle>{translate('DW.ECODELAYSTART.PLANS.TITLE')}</SectionTitle>
        </Box>
      </Box>
      <Typography variant="body_md_regular">{translate('DW.ECODELAYSTART.PLANS.DESCRIPTION')}</Typography>
      {tariffPlansContents.map(({ title, value }) => (
        <DynamicCard
          key={value}
          title={translate(title)}
          onNavigationHandler={() => onSelect(value)}
          style={{ borderRadius: 16, borderWidth: 1, borderColor: colors.lightGrey }}
        />
      ))}
      <Button.Action
        variant="ghost"
        label={translate('DW.ECODELAYSTART.PLANS.NOT_SURE')}
        onPress={() => setIsExplaining(true)}
      />
      <Popup.Standard
        isVisible={isExplaining}
        contents={[
          {
            title: translate('DW.ECODELAYSTART.PLANS.INFO_TITLE'),
            description: translate('DW.ECODELAYSTART.PLANS.INFO_DESCRIPTION'),
          },
        ]}
        primaryButton={{ label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: close }}
        onCloseHandler={close}
      />
    </Box>
  );
}
