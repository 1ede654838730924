/*
 * Connects the content request form to navigation, to the form's state, to the sending of requests
 * and to analytics. The device comes from the route; without it the screen logs a warning and
 * draws nothing. A submission sends the request, tracks the event and closes the screen, in that
 * order.
 */
import { useEffect } from 'react';
import type { ScreenProps } from '@/config/routes';
import { analytics } from '@/services/analytics/analytics';
import { ContentRequestSubmittedEvent } from '../contentEvents';
import { useRequiredParams } from '../parts/useRequiredParams';
import { ContentRequestView } from './ContentRequestView';
import { useCloseOnce } from './useCloseOnce';
import { useContentForm } from './useContentForm';
import { useContentRequest } from './useContentRequest';

const initialCategorySelection = {
  MANUALS: false,
  VIDEOS: false,
  LIFESTYLE: false,
  HOWTO: false,
  TROUBLESHOOTING: false,
};

export function ContentRequestViewScreen({ route }: ScreenProps<'ContentRequestViewScreen'>) {
  const params = useRequiredParams(route.params, 'device');
  const close = useCloseOnce();
  const { toggleCategory, setComments, ...form } = useContentForm({ initialCategorySelection });
  const requestContent = useContentRequest();
  // Warning in an effect keeps the drawing free of side effects and doesn't repeat the message in
  // every render.
  useEffect(() => {
    if (!params) console.warn('ContentRequestViewScreen: device must be given when navigating');
  }, [params]);
  // Has to stay below all the hooks, which React needs to run in the same order each time.
  if (!params) return null;

  const { device, isLegacy } = params;
  // Nothing here waits for the request, so the screen closes whatever becomes of it. The request
  // and the event get the same categories and comment.
  function submit() {
    const { selectedCategories: categories, comments } = form;
    requestContent({ categories, comments, device });
    analytics.trackEvent(
      ContentRequestSubmittedEvent({ ...device, category: categories, comment: comments }),
    );
    close();
  }

  return (
    <ContentRequestView
      {...form}
      onCategoryToggle={toggleCategory}
      onCommentsChange={setComments}
      device={device}
      isLegacy={isLegacy}
      onSubmitPress={submit}
      onClosePress={close}
    />
  );
}
