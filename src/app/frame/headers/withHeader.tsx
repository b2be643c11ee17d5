import { useNavigation, useRoute } from '@react-navigation/native';
import { use, useEffect, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { InTabContext } from '@/_shared/design-system/components/page/InTabContext';
import { UnderHeaderContext } from '@/_shared/design-system/components/page/UnderHeaderContext';
import { colors } from '@/_shared/design-system/model/legacyTheme';
import { TabViewHeader } from '@/_shared/kuv-ui/components/headers/TabViewHeader';
import { ErrorBoundary } from '@/app/core/ErrorBoundary';
import { HeaderInTab } from './HeaderInTab';
import type { HeaderKind, HeaderProps, PageParams, RouteHeader } from './model/RouteHeader';
import { PageHeader } from './PageHeader';

interface Route {
  name: string;
  params?: PageParams;
}

/** The headers that subsystems draw themselves, with what only they know: help drawers, progress, questions before leaving. */
export const ownHeaders: Partial<Record<HeaderKind, ComponentType<HeaderProps & { route: Route }>>> = {
  TabViewHeader: ({ route }) => <TabViewHeader isGroup={Boolean(route.params?.isGroup)} />,
};

/** Sets a page under the header that its route has. */
export function withHeader(Page: ComponentType, header: RouteHeader): ComponentType {
  return function PageWithHeader() {
    const route: Route = useRoute();
    const navigation = useNavigation();
    const insets = useSafeAreaInsets();
    const { kind, gestureEnabled, ...look } = header(route.params ?? {});
    useEffect(() => {
      if (gestureEnabled === false) navigation.setOptions({ gestureEnabled });
    }, [gestureEnabled, navigation]);
    // A dashboard's own header stands above its tabs already.
    const isInTab = use(InTabContext);
    if (isInTab && kind === 'TabViewHeader') return <Page />;
    const Header = isInTab ? HeaderInTab : (ownHeaders[kind] ?? PageHeader);
    return (
      <View style={[styles.page, styles.ground]}>
        <Header {...look} route={route} />
        {/* The header stands below the notch already, and a page that fails leaves the way back. */}
        <SafeAreaInsetsContext value={{ ...insets, top: 0 }}>
          <View style={styles.page}>
            <ErrorBoundary>
              <UnderHeaderContext value>
                <Page />
              </UnderHeaderContext>
            </ErrorBoundary>
          </View>
        </SafeAreaInsetsContext>
      </View>
    );
  };
}

const styles = StyleSheet.create({ page: { flex: 1 }, ground: { backgroundColor: colors.pampas } });
