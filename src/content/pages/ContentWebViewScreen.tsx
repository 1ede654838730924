/*
 * Shows the route's address as a plain page, without script or callbacks.
 */
import { BasicContentWebView } from './BasicContentWebView';

export const ContentWebViewScreen = ({ route }: { route: { params: { uri: string } } }) => (
  <BasicContentWebView url={route.params.uri} />
);
