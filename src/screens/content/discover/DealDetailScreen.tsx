/*
 * Shows one deal, taken from the route's parameters, with its picture, texts and promo code. The
 * foot has at most one button: a deal with a shop address offers the way to the shop, and one
 * without offers signing up if the app is in demo mode. Redeeming copies the code, if there is
 * one, and then opens the shop.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector, useThunkAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { signUpFromDemo } from '@/appliances/demo/stopDemoMode';
import { demoSlice } from '@/appliances/state/demoSlice';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { clipboard } from '@/platform/clipboard/clipboard';
import { newsText } from './newsText';

/** One deal. Its button takes the code along to the shop. */
export function DealDetailScreen() {
  // Without a deal in the route all these fields are undefined, so the page shows neither a code
  // nor a shop button instead of failing here.
  const { title, description, uri, promoCode, promoUri } = useKuvRoute<'DealDetail'>().params.articleDetail ?? {};
  // Matters only for a deal without `promoUri`, as the shop button takes precedence over signing
  // up.
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const dispatch = useThunkAppDispatch();
  // The insets are added to the sizes by hand. With a top inset of 47 the picture is 280 + 47 =
  // 327 high, and with a bottom inset of 34 the foot gets 16 + 34 = 50 of padding.
  const { top, bottom } = useSafeAreaInsets();

  // Takes the address as a parameter because `promoUri` is known to be a string only where the
  // button is rendered.
  async function redeem(address: string) {
    // Awaited so that the code is on the clipboard before the shop comes up. If copying rejects,
    // the shop isn't opened.
    if (promoCode) await clipboard.copy(promoCode);
    await openAddress(address);
  }
  // The foot stands outside the scroll view, so its button stays in view however long the
  // description is.
  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <View style={styles.bar}>
        <PageBar type="secondary" backgroundColor="transparent" leftAction={NavigationService.goBack} />
      </View>
      <DSScrollView contentContainerStyle={styles.column}>
        <Picture source={contentPicture('offer', uri)} height={280 + top} />
        <Box gap={12} padding={16} paddingTop={24}>
          <Typography variant="title_md" headingLevel={1}>
            {newsText(title)}
          </Typography>
          <Typography variant="body_md_regular">{newsText(description)}</Typography>
          {!!promoCode && (
            <Box
              alignItems="center"
              gap={4}
              marginTop={12}
              padding={16}
              borderRadius={16}
              backgroundColorKey="kuv_sem_color_surface_high"
            >
              <Typography variant="body_sm_regular">{translate('PROMO.SECTION.YOUR_CODE')}</Typography>
              <Typography variant="title_sm">{promoCode}</Typography>
            </Box>
          )}
        </Box>
      </DSScrollView>
      {!!promoUri && (
        <View style={[styles.column, styles.foot, { paddingBottom: 16 + bottom }]}>
          <Typography variant="body_sm_regular" textAlign="center">
            {translate(promoCode ? 'PROMO.SECTION.COPIES_AND_OPENS' : 'PROMO.SECTION.OPENS')}
          </Typography>
          <ActionButton
            variant="primaryNeutral"
            isFullWidth
            label={translate('CAMPAIGNS.TO_SHOP')}
            onPress={() => void redeem(promoUri)}
          />
        </View>
      )}
      {isDemoMode && !promoUri && (
        <View style={[styles.column, styles.foot, { paddingBottom: 16 + bottom }]}>
          <ActionButton
            isFullWidth
            label={translate('CIAM.SIGN_IN.SIGN_UP')}
            onPress={() => void dispatch(signUpFromDemo())}
          />
        </View>
      )}
    </Box>
  );
}

/**
 * `bar` is positioned absolutely, so it takes no room and lies over the picture while the content
 * scrolls beneath. `column` is centred and at most 640 wide, which matters on tablets. `start` and
 * `end` follow the writing direction.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1 },
  column: { width: '100%', maxWidth: 640, alignSelf: 'center' },
  foot: { gap: 12, padding: 16 },
});
