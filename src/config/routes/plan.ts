import type { protectionInfoQuery } from '../gatewayTypes';

/** A claim of the home product, as the gateway tells it. */
export interface HomeClaim {
  incidentId: string;
  status: string;
  statusMessage: string | null;
  lastUpdate: string | null;
  appointmentDate: string | null;
  appointmentTimeslot: string | null;
  serviceProvider: { address?: string; phoneNumber?: string } | null;
}

type Enrolled = Extract<protectionInfoQuery['enrollmentStatus'], { __typename: 'Enrolled' }>;

export type StandardPolicy = Extract<Enrolled['policy'], { __typename: 'StandardPolicy' }>;

export type Deductible = NonNullable<NonNullable<StandardPolicy['deductibles']>[number]>;
export type PolicyDocument = NonNullable<StandardPolicy['policyDocuments']>[number];

/** A plan that the feature set describes by its documents alone. */
export interface StaticPolicy {
  coverageDocumentsUrl: string;
  coverageFaqsUrl: string;
}

export type ProtectionPolicy = StandardPolicy | StaticPolicy;

/** An embedded claims page; a page that says it is done can be left without a question. */
type ClaimsPageParams = { uri: string; hideBackButtonDialog?: boolean };

/** The claim that a survey is about. */
export type ClaimSurveyParams = { claimNumber: string; integration?: string };

/** Dashboards, the plan and its claims. */
export interface PlanRoutes {
  QBHPortal: { uri: string };
  CurrentDeviceScreen: { action?: string } | undefined;
  DashboardScreen: { action?: string } | undefined;
  Dashboard: { action?: string } | undefined;
  QuillorScreen: { trainings: { title: string; link: string }[] };
  HomeClaimDetailScreen: { claim: HomeClaim };
  MyBenefitsScreen: { url: string; analyticsIdentifier: string } | undefined;
  ProtectionDetailsScreen: undefined;
  RepairOptionsScreen: undefined;
  PDFViewer: undefined;
  ProtectionScreen: { friendlyModelName?: string; policy?: ProtectionPolicy } | undefined;
  FeeDetailsScreen: { deductibles: (Deductible | null)[] };
  CoverageDocumentsScreen: { coverageDocs: PolicyDocument[] };
  NotEnrolledProtectionScreen: undefined;
  ClaimsScreen: ClaimsPageParams;
  ClaimsPrimer: { uri: string; integration: string };
  ClaimTracking: ClaimsPageParams;
  NotEnrolledClaimScreen: undefined;
  ClaimsNPSEaseOfUseScreen: ClaimSurveyParams;
  ClaimsNPSFeedbackScreen: ClaimSurveyParams;
  ClaimsNPSRecommendScreen: ClaimSurveyParams;
  ClaimsNPSThankYouScreen: ClaimSurveyParams;
  ClaimsNPSTimeSpentScreen: ClaimSurveyParams;
  ClaimsSMSErrorScreen: { type: 'auth' | 'network' | 'sms' };
  ClaimsSMSRequestScreen: undefined;
  ClaimsSMSVerifyScreen: { lineNumber: string };
}
