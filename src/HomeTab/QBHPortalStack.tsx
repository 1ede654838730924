/*
 * Registers two routes through dynamic imports, the first of which builds its header from the
 * route params while the second shares a ready-made set of options.
 */
import { Text } from 'react-native';
import { localize } from '@/localization/localize';
import { noTitle } from '@/ui/header/noTitle';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

export const QBHPortalStack: RouteGroup = [
  {
    name: 'QBHPortal',
    component: lazyScreen(() => import('./portal/QBHPortalWebViewScreen'), 'QBHPortalWebViewScreen'),
    options: ({ route }) => ({
      title: route.params.uri,
      // The navigator hands the title over as children, so this text is route.params.uri, cut to
      // one line however long it is.
      headerTitle: ({ children, tintColor }) => (
        <Text numberOfLines={1} style={{ marginLeft: 10, fontSize: 12, fontWeight: '400', color: tintColor }}>
          {children}
        </Text>
      ),
      headerBackTitle: localize('BUTTON')('Done'),
      headerShown: true,
      // Returning null keeps the right side empty even where the navigator's defaults put a button
      // there.
      headerRight: () => null,
      animation: 'none',
    }),
  },
  {
    name: 'PDFViewer',
    component: lazyScreen(() => import('./portal/PDFViewer'), 'PDFViewer'),
    options: noTitle,
  },
];
