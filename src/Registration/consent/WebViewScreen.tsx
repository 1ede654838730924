import { EmbeddedPage } from '../../claims/pages/EmbeddedPage';
import type { ScreenProps } from '../../config/routes';

/** A web page inside the app, such as a legal document. */
export const WebViewScreen = ({ route }: Pick<ScreenProps<'WebViewScreen'>, 'route'>) => (
  <EmbeddedPage uri={route.params.uri} onMessage={() => undefined} />
);
