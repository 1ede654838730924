/** Service bundles. */
export interface BundlesRoutes {
  DynamicBundleLandingScreen: undefined;
  ExtrasDynamicBundlingLandingScreen: undefined;
  BundleSelectionScreen: undefined;
  BundleDetailsScreen: undefined;
  ServiceDetailsScreen: undefined;
  ServiceSelectionScreen: undefined;
}
