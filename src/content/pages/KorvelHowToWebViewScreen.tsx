/*
 * Shows a how-to guide and opens the related guide that the page asks for, or the feedback form
 * after a "No".
 */
import type { ScreenProps } from '@/config/routes';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { parseRelatedHowTo } from './guideMessages';
import { OwnGuidePage } from './OwnGuidePage';

export function KorvelHowToWebViewScreen({ route }: ScreenProps<'KorvelHowToWebViewScreen'>) {
  const { uri, item } = route.params;
  const navigation = useAppNavigation();

  function openRelated(message: string) {
    const related = parseRelatedHowTo(message, item);
    // A push adds a screen although the route name is the same, so going back returns to the guide
    // that was left. A message that can't be used gives null and opens nothing.
    if (related)
      navigation.push('KorvelHowToWebViewScreen', { uri: related.url, headerTitle: '', item: related });
  }

  return (
    <OwnGuidePage
      url={uri}
      item={item}
      asksAgain
      onMessage={openRelated}
      onNotHelpful={(onFeedbackDismissed) =>
        navigation.navigate('FeedbackViewScreen', {
          contentItem: item,
          isTrending: false,
          onFeedbackDismissed,
        })
      }
    />
  );
}
