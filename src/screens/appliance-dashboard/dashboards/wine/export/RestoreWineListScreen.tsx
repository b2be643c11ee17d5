import { StyleSheet, View } from 'react-native';
import { InfoBoxEmbedded } from '@/_shared/design-system/components/charts/InfoBoxEmbedded';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { mimeTypeOf } from '@/platform/files/mimeTypes';
import { outside } from '@/platform/files/outside';
import { RestoreStatus } from '../model/wineEnums';
import { wineCellarSlice } from '../state/wineCellarSlice';

const { actions, selectors } = wineCellarSlice;
const steps = ['EXPORT', 'CHOOSE', 'WAIT'] as const;
const sheets = ['xls', 'xlsx'].flatMap((ending) => mimeTypeOf(ending) ?? []);

/** Imports a spreadsheet into the active cellar's wine list. The result is shown on the list's page. */
export function RestoreWineList() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const outsideDemo = useOutsideDemo();
  const isLoading = useAppSelector(selectors.getRestoreLoading);

  async function choose() {
    try {
      const file = await outside.pick(sheets);
      if (!file) return;
      if (file.size === 0) dispatch(actions.setRestoreStatus(RestoreStatus.EMPTY_FILE));
      else {
        dispatch(actions.setWineListToUpload({ uri: file.uri, name: file.name }));
        dispatch(actions.setRestoreLoading(true));
        dispatch(actions.restoreWineList());
      }
    } catch (error) {
      logger.warn('The spreadsheet could not be picked', error);
      dispatch(actions.setRestoreStatus(RestoreStatus.GENERIC_ERROR));
    }
    dispatch(actions.setRestoredCellar(macAddress));
    NavigationService.goBack();
  }

  return (
    <PageFrame
      title={translate('WINE_MENU.RESTORE')}
      buttons={{
        buttonPrimary: {
          label: translate('WC.RESTORE_WINE_LIST.CHOOSE_FILE'),
          isLoading,
          onPress: () => outsideDemo(choose),
          testID: 'choose-sheet',
        },
      }}
    >
      <PagePicture name="wine-restore" />
      <View style={styles.steps}>
        {steps.map((step, index) => (
          <View key={step} style={styles.step}>
            <View style={styles.circle}>
              <Typography variant="body_md_bold" color={colors.veniceBlu}>
                {String(index + 1)}
              </Typography>
            </View>
            <Typography variant="body_md_regular" style={styles.text}>
              {translate(`WC.RESTORE_WINE_LIST.STEP_${step}`)}
            </Typography>
          </View>
        ))}
      </View>
      <InfoBoxEmbedded label={translate('WC.RESTORE_WINE_LIST.INFO')} />
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  steps: { gap: 20 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderWidth: 2,
    borderRadius: 18,
    borderColor: colors.veniceBlu,
  },
  text: { flex: 1 },
});
