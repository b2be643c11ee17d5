/*
 * Lists the drinks that are chilling, or invites the user to add one if there are none. The timers
 * come from useTimers, and each row gets a callback that deletes its own timer. Adding a drink
 * goes back to the first question of the flow, from the empty page as well as from the floating
 * button.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { FloatingActionButton } from '@/_shared/design-system/components/button/FloatingActionButton';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useReachesClosedApp } from '@/app/frame/permissions/useReachesClosedApp';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { DrinkPage } from './components/DrinkPage';
import { RunningDrink } from './components/RunningDrink';
import { firstStepOf } from './model/smartDrinkShared';
import { useDrinkFlow } from './useDrinkFlow';
import { useTimers } from './useTimers';

export function SmartDrinkTimers() {
  const { isWidget, origin } = useDrinkFlow();
  const { timers, deleteTimer } = useTimers();
  // Decides between a plain hint and a warning above the list. The warning tells the user that the
  // timers depend on the app being open.
  const reachesClosedApp = useReachesClosedApp('phone');
  // Added to both the list's bottom padding and the button's offset, so they move together. With
  // an inset of 34 the button sits 50 above the edge and the list ends with 120 of padding, which
  // lets the last card scroll up from behind the button.
  const { bottom } = useSafeAreaInsets();
  // Shared by the button of the empty page and the floating button, where the label is only read
  // out by screen readers.
  const add = {
    label: translate('REF.SMART_DRINK_ASSISTANT.ADD'),
    // The first step depends on isWidget. The origin goes along so that the new round of questions
    // keeps the same context.
    onPress: () => NavigationService.navigate(firstStepOf(isWidget), origin),
  };

  // Also reached when the last timer is deleted in the list, as timers then becomes empty and the
  // page is drawn again.
  if (timers.length === 0)
    return (
      <DrinkPage>
        <Box alignItems="center" marginTop={50}>
          <Picture source={{ uri: packagedAddress('drinks-chilled') }} width={240} height={180} borderRadius={16} />
          <EmptyState
            variant="page"
            title={translate('REF.SMART_DRINK_ASSISTANT.NO_TIMERS')}
            description={translate('REF.SMART_DRINK_ASSISTANT.NO_TIMERS_HINT')}
            button={add}
          />
        </Box>
      </DrinkPage>
    );

  // The page itself must not scroll here: the FlatList does its own scrolling, and inside another
  // vertical scroll view it would lose its windowing.
  return (
    <DrinkPage isScrollable={false}>
      <Box gap={4}>
        <SectionTitle variant="title_lg">{translate('REF.SMART_DRINK_ASSISTANT.TIMERS')}</SectionTitle>
        {reachesClosedApp ? (
          <Typography variant="body_md_regular">{translate('REF.SMART_DRINK_ASSISTANT.TIMERS_HINT')}</Typography>
        ) : (
          <InfoBox.Standalone type="warning" description={translate('REF.SMART_DRINK_ASSISTANT.ONLY_OPEN')} />
        )}
      </Box>
      <FlatList
        data={timers}
        keyExtractor={({ timerId }) => timerId}
        contentContainerStyle={[styles.list, { paddingBottom: 70 + 16 + bottom }]}
        renderItem={({ item }) => <RunningDrink timer={item} onDelete={() => deleteTimer(item)} />}
      />
      <View style={[styles.corner, { bottom: 16 + bottom }]}>
        <FloatingActionButton
          iconMonochromeName="icon.commmon.plus"
          accessibilityLabel={add.label}
          onPress={add.onPress}
        />
      </View>
    </DrinkPage>
  );
}

/**
 * `end` rather than `right` puts the button on the left in right-to-left languages.
 */
const styles = StyleSheet.create({ list: { gap: 12 }, corner: { position: 'absolute', end: 16 } });
