interface BundleFlowParams {
  /** The flow was opened inside the tabs, and ends there. */
  existingUserFlow?: boolean;
}

/** Service bundles. Bundles and services go by their keys: their records hold drawings, which no route can keep. */
export interface BundlesRoutes {
  DynamicBundleLandingScreen: BundleFlowParams | undefined;
  ExtrasDynamicBundlingLandingScreen: BundleFlowParams | undefined;
  BundleSelectionScreen: (BundleFlowParams & { shouldGoBack?: boolean }) | undefined;
  BundleDetailsScreen: (BundleFlowParams & { bundle: string }) | undefined;
  ServiceDetailsScreen: { service: string };
  ServiceSelectionScreen: BundleFlowParams & { services: string[]; bundleKey: string };
}
