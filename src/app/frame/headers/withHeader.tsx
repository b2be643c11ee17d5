/*
 * Wraps a page into a component that works out its header from the route's parameters at each
 * render and draws it above the page. A header that belongs to a subsystem is looked up lazily by
 * its kind, and can be fetched beforehand so that the first render already has it. Pages inside a
 * tab get a simpler header, or none if the dashboard's own header already stands above.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { use, useEffect, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { InTabContext } from '@/_shared/design-system/components/page/InTabContext';
import { UnderHeaderContext } from '@/_shared/design-system/components/page/UnderHeaderContext';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { TabViewHeader } from '@/_shared/kuv-ui/components/headers/TabViewHeader';
import { ErrorBoundary } from '@/app/core/ErrorBoundary';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { HeaderInTab } from './HeaderInTab';
import type { HeaderKind, RouteHeader } from './model/RouteHeader';
import { ownHeaders, type OwnHeaderProps } from './ownHeaders';
import { PageHeader } from './PageHeader';

function HeaderOfKind({ kind, ...props }: OwnHeaderProps & { kind: HeaderKind }) {
  // PageHeader stands in while there is no value for the kind. The hook runs before the return for
  // 'TabViewHeader', since hooks must run in the same order at every render.
  const { value: Header = PageHeader } = useLazyEntry(ownHeaders, kind);
  if (kind === 'TabViewHeader') return <TabViewHeader isGroup={Boolean(props.route.params?.isGroup)} />;
  return <Header {...props} />;
}

/** Loads the header early, so that it's there at the page's first render. If that fails, the plain header is shown. */
export const preloadHeader = (header: RouteHeader) => ownHeaders.load(header({}).kind).catch(() => undefined);

/** Renders a page below its route's header. */
export function withHeader(Page: ComponentType, header: RouteHeader): ComponentType {
  // Each call of withHeader creates a new component type, so call it once per route and outside of
  // rendering: otherwise React would unmount the page and lose its state.
  return function PageWithHeader() {
    const route: OwnHeaderProps['route'] = useRoute();
    const navigation = useNavigation();
    const insets = useSafeAreaInsets();
    // These three steer this wrapper and are taken out, so that the look passed on holds only what
    // a header draws.
    const { kind, gestureEnabled, isHidden, ...look } = header(route.params ?? {});
    // Setting options updates the navigator, which mustn't happen during a render. The effect
    // stands before the early return below, so it also runs for pages in tabs.
    useEffect(() => {
      if (gestureEnabled === false) navigation.setOptions({ gestureEnabled });
    }, [gestureEnabled, navigation]);
    // A dashboard's own header stands above its tabs already.
    const isInTab = use(InTabContext);
    if (isInTab && kind === 'TabViewHeader') return <Page />;
    return (
      <View style={[styles.page, styles.ground]}>
        {!isHidden && (isInTab ? <HeaderInTab {...look} /> : <HeaderOfKind {...look} kind={kind} route={route} />)}
        {/* The header keeps clear of the notch, and stays visible if the page fails. */}
        <SafeAreaInsetsContext value={{ ...insets, top: isHidden ? insets.top : 0 }}>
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
