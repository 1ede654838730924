import {
  type ContentCategories,
  ContentCategoryCardGroupView,
} from './categories/ContentCategoryCardGroupView';
import { ContentNotFoundScreen } from './categories/ContentNotFoundScreen';

export interface ContentCategoryViewProps extends ContentCategories {
  /** The user asks for content. */
  onPress: () => void;
  onSelfHelpPress: () => void;
}

/** A card for each kind of content that a device has. */
export function ContentCategoryView({ onPress, onSelfHelpPress, ...categories }: ContentCategoryViewProps) {
  const { contentItemsLoadState: content, tutorialContentItemLoadState: tutorial } = categories;
  const lists = content.type === 'Success' ? content : undefined;
  const found = {
    hasUserManualContentItems: Boolean(lists?.manualContentItems.length),
    hasVideoContentItems: Boolean(lists?.videoContentItems.length),
    hasLifestyleContentItems: Boolean(lists?.lifestyleContentItems.length),
    hasHowToContentItems: Boolean(lists?.howToContentItems.length),
    hasTroubleshootingContentItems: Boolean(lists?.troubleshootingContentItems.length),
  };
  // Only an answer can say that there is nothing; a load that failed or still runs can't.
  if (lists && tutorial.type !== 'Success' && !Object.values(found).includes(true)) {
    return <ContentNotFoundScreen onContentRequestPress={onPress} />;
  }
  return <ContentCategoryCardGroupView {...categories} {...found} selfHelpOnPress={onSelfHelpPress} />;
}
