/*
 * Draws one card for a whole topic of guides, with the topic's name and icon. The topic is taken
 * from the first guide, so the caller has to group the guides by sub-category beforehand. A press
 * reports no topic, which means that the callback must already know which one it stands for.
 */
import Bell from 'lucide-react-native/icons/bell-ring';
import Cloud from 'lucide-react-native/icons/cloud';
import Database from 'lucide-react-native/icons/database';
import Microphone from 'lucide-react-native/icons/mic';
import Monitor from 'lucide-react-native/icons/monitor';
import Call from 'lucide-react-native/icons/phone-call';
import Rocket from 'lucide-react-native/icons/rocket';
import Settings from 'lucide-react-native/icons/settings';
import Shapes from 'lucide-react-native/icons/shapes';
import Account from 'lucide-react-native/icons/user-cog';
import Speaker from 'lucide-react-native/icons/volume-2';
import Wifi from 'lucide-react-native/icons/wifi';
import Workflow from 'lucide-react-native/icons/workflow';
import type { ContentItem } from '@/config/contentItem';
import { HorizontalCard } from '@/ui/cards/HorizontalCard';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Pictogram } from '../categories/subCategoryIcons';
import { KorvelHowToContentItemSubCategoryText } from '../categories/subCategoryLabels';

/**
 * The keys must match the sub-category strings of the content exactly. A topic that is missing
 * here still gets a card, with the Shapes icon.
 */
const iconByTopic = new Map(
  Object.entries({
    ACCOUNT_MANAGEMENT: Account,
    ALERTS_AND_NOTIFICATIONS: Bell,
    AUDIO: Speaker,
    AUTOMATION: Workflow,
    COMMUNICATIONS: Call,
    CONNECTED_SERVICES: Cloud,
    CONNECTIVITY: Wifi,
    DATA_MANAGEMENT: Database,
    DISPLAY_AND_VISUALS: Monitor,
    GETTING_STARTED: Rocket,
    SETTINGS: Settings,
    VOICE_ASSISTANT: Microphone,
  }),
);

interface ContentItemCardProps {
  /** The guides of one topic. */
  content: readonly ContentItem[];
  onKorvelHowToSubCategoryPress: () => void;
}

export function ContentItemCard({ content, onKorvelHowToSubCategoryPress }: ContentItemCardProps) {
  const { primary } = useTheme().colors;
  // An empty list, or a first guide without a sub-category, becomes UNKNOWN, which has no entry in
  // the map and so shows Shapes. A topic without a label gets an empty header and not the raw key.
  const topic = content[0]?.subCategory ?? 'UNKNOWN';
  return (
    <HorizontalCard
      header={KorvelHowToContentItemSubCategoryText[topic] ?? ''}
      icon={<Pictogram Icon={iconByTopic.get(topic) ?? Shapes} color={primary} />}
      onPress={onKorvelHowToSubCategoryPress}
    />
  );
}
