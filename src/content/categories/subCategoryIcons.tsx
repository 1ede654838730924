/*
 * Maps the sub-category of a content item to an icon component. A table of topics goes into
 * subCategoryIcon, which returns a component that looks up its subCategory at each render and
 * falls back to a newspaper when the table has no match. Both outcomes go through Pictogram, so
 * size and stroke stay the same. The exported components for articles, videos and linked guides
 * are one and the same.
 */
import type { LucideIcon } from 'lucide-react-native';
import Business from 'lucide-react-native/icons/briefcase-business';
import Routines from 'lucide-react-native/icons/calendar-sync';
import Photography from 'lucide-react-native/icons/camera';
import Movies from 'lucide-react-native/icons/clapperboard';
import Technology from 'lucide-react-native/icons/cpu';
import Gaming from 'lucide-react-native/icons/gamepad-2';
import Education from 'lucide-react-native/icons/graduation-cap';
import Health from 'lucide-react-native/icons/heart-pulse';
import Environmental from 'lucide-react-native/icons/leaf';
import Troubleshooting from 'lucide-react-native/icons/life-buoy';
import Skills from 'lucide-react-native/icons/lightbulb';
import HowTo from 'lucide-react-native/icons/list-checks';
import FAQ from 'lucide-react-native/icons/message-circle-question-mark';
import SocialMedia from 'lucide-react-native/icons/messages-square';
import VoiceAssistant from 'lucide-react-native/icons/mic';
import Music from 'lucide-react-native/icons/music';
import Newspaper from 'lucide-react-native/icons/newspaper';
import Setup from 'lucide-react-native/icons/package-open';
import Pets from 'lucide-react-native/icons/paw-print';
import Finance from 'lucide-react-native/icons/piggy-bank';
import Travel from 'lucide-react-native/icons/plane';
import Settings from 'lucide-react-native/icons/settings';
import CyberSecurity from 'lucide-react-native/icons/shield-check';
import Fashion from 'lucide-react-native/icons/shirt';
import HomeDecor from 'lucide-react-native/icons/sofa';
import Gardening from 'lucide-react-native/icons/sprout';
import Review from 'lucide-react-native/icons/star';
import Family from 'lucide-react-native/icons/users';
import VideoProduction from 'lucide-react-native/icons/video';
import Sports from 'lucide-react-native/icons/volleyball';
import Maintenance from 'lucide-react-native/icons/wrench';
import type { StyleProp, ViewStyle } from 'react-native';
import { keepsSize } from '@/ui/icons/icon';

/**
 * The colour is required because nothing here reads the theme; the caller must pass one that fits
 * it.
 */
export interface PictogramProps {
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** An icon of the line set, as the cards of content lists show it. */
export const Pictogram = ({ Icon, color, style }: PictogramProps & { Icon: LucideIcon }) => (
  <Icon size={32} strokeWidth={1.6} color={color} style={[keepsSize, style]} aria-hidden />
);

/**
 * Stands in for a topic without an icon, so that a card never has a gap where its neighbours show
 * a picture.
 */
const Unknown = (props: PictogramProps) => <Pictogram Icon={Newspaper} {...props} />;

/**
 * The keys are those of linkedTopics in subCategoryLabels.ts, except UNKNOWN, which gets the
 * newspaper. A topic added there needs a line here too, or it gets the newspaper as well. This is
 * a Map because the key comes as free text: a plain object would answer a word like "constructor"
 * with an inherited function, and that would then be rendered as an icon.
 */
const iconByTopic = new Map(
  Object.entries({
    BUSINESS: Business,
    CYBER_SECURITY: CyberSecurity,
    EDUCATION: Education,
    ENVIRONMENTAL: Environmental,
    FAMILY: Family,
    FAQ,
    FASHION: Fashion,
    FINANCE: Finance,
    FITNESS: Health,
    GAMING: Gaming,
    GARDENING: Gardening,
    HOME_DECOR: HomeDecor,
    HOW_TO: HowTo,
    MAINTENANCE: Maintenance,
    MOVIES: Movies,
    MUSIC: Music,
    PETS: Pets,
    PHOTOGRAPHY: Photography,
    REVIEW: Review,
    ROUTINES: Routines,
    SETTINGS: Settings,
    SETUP: Setup,
    SKILLS: Skills,
    SOCIAL_MEDIA: SocialMedia,
    SPORTS: Sports,
    TECHNOLOGY: Technology,
    TRAVEL: Travel,
    TROUBLESHOOTING: Troubleshooting,
    VIDEO_PRODUCTION: VideoProduction,
    VOICE_ASSISTANT: VoiceAssistant,
  }),
);

/** A component that draws the icon which the table gives a sub-category. */
export const subCategoryIcon =
  (icons: ReadonlyMap<string, LucideIcon>) =>
  ({ subCategory = '', color }: { subCategory?: string; color: string }) => {
    // HOW_TO finds the checklist. A missing sub-category becomes the empty string, which is no key
    // of the topic table, and so ends at the newspaper like any unfamiliar text.
    const Icon = icons.get(subCategory);
    return Icon ? <Pictogram Icon={Icon} color={color} /> : <Unknown color={color} />;
  };

/**
 * Made once, at module level. Calling subCategoryIcon during a render would create a new component
 * type each time, and React would unmount and rebuild the icon.
 */
export const LinkedLifestyleContentItemSubCategoryIcon = subCategoryIcon(iconByTopic);

// Videos and linked guides have the same topics as articles.
export const LinkedVideoContentItemSubCategoryIcon = LinkedLifestyleContentItemSubCategoryIcon;
/**
 * An alias and not a copy: to give guides an icon of their own, they first need a table and a
 * subCategoryIcon call of their own.
 */
export const LinkedHowToContentItemSubCategoryIcon = LinkedLifestyleContentItemSubCategoryIcon;
