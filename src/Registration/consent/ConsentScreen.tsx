/*
 * Asks for consent to the legal documents and stores the answer in the way the route's
 * `consentFlow` demands. The list hands the finished selection to `submit`, which runs the save
 * function of that flow; a thrown error comes back as a text for the footer. Opening a document
 * leads to a web page and leaves the selection to the list.
 */
import { useApolloClient } from '@apollo/client/react';
import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConsentFlow, type LegalItem, LegalType, TAG } from '@/config/consentTypes';
import type { ScreenProps } from '@/config/routes';
import { messageForError } from '@/services/account/authErrors';
import { useAnalytics } from '@/services/analytics/analytics';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { useAppDispatch } from '@/services/appStore';
import { useConsentPersistence } from '@/services/consent/consentPersistence';
import { allLegalItems } from '@/services/consent/legalDocuments';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useSubmission } from '@/ui/forms/useSubmission';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { useTheme } from '@/ui/theme/ThemeProvider';
import {
  PrivacyNoticeTappedEvent,
  TermsOfServiceTappedEvent,
  UserAnalyticsTappedEvent,
} from '../welcome/welcomeEvents';
import { ConsentHeader } from './ConsentHeader';
import { ConsentList } from './ConsentList';
import type { ConsentChoice } from './consentSelection';
import { failureText } from './failureText';
import { saveConsentFlowInPlace, saveConsentFlowNew, saveConsentFlowUpgrade } from './saveFlows';

/**
 * A type without an entry opens without an event. The values are functions, so each tap builds its
 * own event.
 */
const openEvents: Partial<Record<LegalType, () => AnalyticsEvent>> = {
  [LegalType.Terms]: TermsOfServiceTappedEvent,
  [LegalType.Privacy]: PrivacyNoticeTappedEvent,
  [LegalType.UserAnalytics]: UserAnalyticsTappedEvent,
};

/** The user agreement: nothing that tracks or reports starts before it is given. */
export function ConsentScreen({ route }: Pick<ScreenProps<'ConsentScreen'>, 'route'>) {
  const { consentFlow, legalItems, parentRouteName } = route.params;
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const analytics = useAnalytics();
  const client = useApolloClient();
  const consentPersistence = useConsentPersistence();
  const { colors } = useTheme();
  // Decides how waiting looks: these flows cover the whole screen with an overlay, while a new
  // user sees progress in the button only.
  const needsGateway = consentFlow !== ConsentFlow.new;
  // Worked out once, so the list stays the same through later renders. Only a missing list falls
  // back to all documents; an empty one stays empty.
  const [documents] = useState(() => legalItems ?? allLegalItems());

  useEffect(() => {
    // The question about notifications has been answered: the way back leads past it.
    if (parentRouteName === 'iOSPushNotificationPermission') {
      // The function form works on the state at the time of the dispatch, not on one remembered
      // from a render.
      navigation.dispatch((state) => {
        const routes = state.routes.filter(({ name }) => name !== 'PushNotificationPermission');
        // The index has to shrink with the list: of three routes with the question in the middle
        // two remain, and index 1 is the last of them. Keeping the old 2 would point past the end.
        return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
      });
    }
  }, [navigation, parentRouteName]);

  const openDocument = ({ type, url }: LegalItem) => {
    const Event = openEvents[type];
    if (Event) analytics.trackEvent(Event());
    navigation.navigate('WebViewScreen', { uri: url, hideLabel: true });
  };

  const save = (legalItemsSelection: readonly ConsentChoice[]) => {
    // Only the flow for new users gets the route, whose parameters name the screen to follow. The
    // in-place flow gets no navigation, but the Apollo client and the consent store.
    switch (consentFlow) {
      case ConsentFlow.new:
        return saveConsentFlowNew({ legalItemsSelection, dispatch, navigation, route });
      case ConsentFlow.upgrade:
        return saveConsentFlowUpgrade({ legalItemsSelection, dispatch, navigation });
      case ConsentFlow.inplace:
        return saveConsentFlowInPlace({ legalItemsSelection, dispatch, client, consentPersistence });
    }
  };

  const [submit, isSaving, errorMessage] = useSubmission(
    async (selection: readonly ConsentChoice[]) => {
      // Has to be awaited: otherwise a failed save would miss the error handler below, and the
      // submission would end too early. The result is dropped, so failures count only when thrown.
      await save(selection);
    },
    (error) => {
      // The log gets the message for the error rather than the error object; the user reads the
      // text from `failureText`.
      console.error(TAG, messageForError(error));
      return failureText(error);
    },
  );

  // In the in-place flow earlier choices are not restored, so the user decides afresh.
  return (
    <View style={[styles.screen, { backgroundColor: colors.backgroundColor }]}>
      <ConsentList
        header={<ConsentHeader />}
        legalItems={documents}
        restoresChoices={consentFlow !== ConsentFlow.inplace}
        onOpen={openDocument}
        onSubmit={submit}
        isSaving={isSaving && !needsGateway}
        errorMessage={errorMessage}
      />
      <LoadingOverlay visible={isSaving && needsGateway} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
