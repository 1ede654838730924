/*
 * Holds the selection of all server-side features and the two queries that share it: one for the
 * features alone, one that adds the data of the install. The fragment sits on `Query` because
 * `featureConfiguration` is a root field. Some features, such as `deviceLockV1`, have nothing but
 * an id: being there at all is their whole message. `planCardsV1` also asks for disabled cards, so
 * whoever shows them must look at `disabled`. A field left out of the selection is absent for
 * every reader of either query, so add new ones here.
 */
import { graphql } from '../graphql/graphql';

/** Everything that the server switches on for the install. A feature that is off is null. */
export const FEATURE_CONFIGURATION_FRAGMENT = graphql(`
  fragment featureConfigurationFragment on Query {
    featureConfiguration {
      deviceInventoryV1 {
        id
        config {
          __typename
          type
          url
          contractIds
          enableRefresh
          upsellUrl
        }
      }
      deviceInventoryV2 {
        id
        config {
          __typename
          type
          upsellUrl
          catalogUrl
          policies {
            policyNumber
            dealerId
            masterCertificateNumber
            policyType
          }
          catalogApiKey
          catalogSource
          subFeatures {
            type
            url
          }
        }
      }
      accountSharingV1 {
        id
        config {
          remainingShares
          canInviteOthers
        }
      }
      quillorTrainingsV1 {
        id
        config {
          trainings {
            title
            link
          }
        }
      }
      avastV1 {
        id
        config {
          appKey
        }
      }
      avastWebShieldV1 {
        id
      }
      avastWifiSecurityV1 {
        id
        config {
          apiKey
        }
      }
      carrierSupportV1 {
        id
        config {
          carrierName
          phoneNumber
        }
      }
      claimFilingV1 {
        id
        config {
          claimsUrl
        }
      }
      claimFilingV2 {
        id
        config {
          claimsUrl
          integration
          claimInformationUrl
        }
      }
      claimsViaSupportV1 {
        id
      }
      contentV1 {
        config {
          apiKey
          environment
        }
      }
      deviceLockV1 {
        id
      }
      diagnosticsV1 {
        id
        config {
          alerts
          qbSdkAppKey
        }
      }
      dynamicBundlingV1 {
        id
        config {
          experiment
          rawData
        }
      }
      findMyDeviceV1 {
        id
        config {
          findUrl
        }
      }
      homeV1 {
        id
        config {
          fingKey
        }
      }
      inAppRatingV1 {
        id
        config {
          thresholds {
            monthlyAppLaunchCount
            averageSessionInSeconds
          }
        }
      }
      inAppFeedbackV1 {
        config {
          emailAddress
        }
      }
      intercomV1 {
        id
        config {
          apiKey
          appId
        }
      }
      liveHelpV1 {
        id
        config {
          phoneNumber
        }
      }
      npsV1 {
        id
      }
      offersV1 {
        id
        config {
          offers {
            type
            url
          }
        }
      }
      qbhPlusMobileV1 {
        id
        config {
          eligible
          subFeatures {
            type
            url
          }
        }
      }
      policySupportV1 {
        id
        config {
          phoneNumber
        }
      }
      planCardsV1 {
        id
        config {
          sectionHeader
          cards(includeDisabled: true) {
            type
            url
            disabled
          }
        }
      }
      scanPromptScreenContentV1 {
        id
        config {
          headline
          scanButtonLabel
          cancelButtonLabel
          benefitItems {
            icon
            content
          }
        }
      }
      speedTestV1 {
        id
        config {
          speedUrl
          isExternal
        }
      }
      storageManagerV1 {
        id
      }
      storeLocatorV1 {
        id
        config {
          storeUrl
        }
      }
      synchronossV1 {
        id
        config {
          backupLimit
          useCompanionApp
        }
      }
      techSupportV1 {
        id
        config {
          quenbySupportApiKey
          programName
          appointmentUrl
        }
      }
      claimTrackingV1 {
        id
        config {
          url
          embeddedUrl
          integration
        }
      }
      protectionReportV1 {
        config {
          enabledPlatforms
        }
      }
      staticPolicyInformationV1 {
        id
        config {
          coverageDocumentsUrl
          coverageFaqsUrl
        }
      }
    }
  }
`);

/**
 * Fetches the features without the install's data. The text only spreads the fragment by name, so
 * its definition is handed over as well; a document that spreads an undefined fragment is invalid.
 * The cache merges the configuration of this query with that of `getAppInstallInfoQuery`, so
 * either may refresh what the other has brought.
 */
export const featuresQuery = graphql(
  `
  query getFeatureConfiguration {
    ...featureConfigurationFragment
  }
`,
  FEATURE_CONFIGURATION_FRAGMENT,
);

/**
 * Brings the install and its features in one request, so both come from the same answer.
 * `appInstall`, `appBranding`, `consumerDevice` and `buildType` are asked for without an id: the
 * cache can't tell two of them apart and relies on the type policies, which merge their fields.
 * `featureSet` and `user` do have an id and must keep it in the selection, since the cache uses it
 * to recognise them across queries. Dropping it would leave them nested in the install, where an
 * answer with other fields could replace them.
 */
export const getAppInstallInfoQuery = graphql(
  `
  query getAppInstallInfo {
    appInstall {
      appBranding {
        name
        key
      }
      consumerDevice {
        buildType {
          friendlyModelName
        }
        lineNumber
      }
      featureSet {
        id
        key
        name
      }
      user {
        id
        email
        legacyIntercomIdentifier
        emailVerified
        whitelisted
      }
    }
    ...featureConfigurationFragment
  }
`,
  FEATURE_CONFIGURATION_FRAGMENT,
);
