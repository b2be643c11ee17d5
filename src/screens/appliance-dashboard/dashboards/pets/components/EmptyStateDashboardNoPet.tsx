import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';

/** Shown if the person hasn't added a pet yet. */
export const EmptyStateDashboardNoPet = () => (
  <CardFrame
    flexDirection="row"
    alignItems="center"
    justifyContent="center"
    gap={12}
    minHeight={88}
    padding={16}
    borderRadius={16}
    onPress={() => NavigationService.navigate(Screen.AddPet)}
  >
    <IconMonochrome name="icon.commmon.plus" size="md" colorKey="kuv_sem_color_accent_primary" />
    <Typography variant="body_md_bold">{translate('PET.DASHBOARD.ADD_PET').toUpperCase()}</Typography>
  </CardFrame>
);
