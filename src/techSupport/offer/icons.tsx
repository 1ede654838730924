/*
 * Wraps drawings from lucide-react-native in lineIcon and names them by their use, so callers
 * don't depend on the icon set. Those exported directly take size and color from the caller, while
 * the two components at the end fix both themselves. Each drawing comes from its own module, which
 * spares the bundle the rest of the set.
 */
import Award from 'lucide-react-native/icons/award';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import Camera from 'lucide-react-native/icons/camera';
import Headset from 'lucide-react-native/icons/headset';
import Info from 'lucide-react-native/icons/info';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessageCircleQuestion from 'lucide-react-native/icons/message-circle-question-mark';
import MonitorSmartphone from 'lucide-react-native/icons/monitor-smartphone';
import Phone from 'lucide-react-native/icons/phone';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Wrench from 'lucide-react-native/icons/wrench';
import { lineIcon } from '@/ui/icons/icon';
import { useTheme } from '@/ui/theme/ThemeProvider';

export const AgentIcon = lineIcon(Headset);
/**
 * The same component as AgentIcon, so a change to one shows in both.
 */
export const InverseAgentIcon = AgentIcon;
export const RibbonIcon = lineIcon(Award);
export const CameraIcon = lineIcon(Camera);
export const InformationIcon = lineIcon(Info);
export const BuildIcon = lineIcon(Wrench);
export const CallIcon = lineIcon(Phone);
export const ChatIcon = lineIcon(MessageCircle);
export const DeviceSupportIcon = lineIcon(MonitorSmartphone);
export const PolicySupportIcon = lineIcon(ShieldCheck);
export const CarrierSupportIcon = lineIcon(ReceiptText);

const Question = lineIcon(MessageCircleQuestion);
const Calendar = lineIcon(CalendarClock);

/**
 * A component because useTheme is a hook and can't be called at module level.
 */
export const TechQuestionIcon = () => (
  <Question width={32} height={32} fill={useTheme().colors.defaultIconColor} />
);

/**
 * Ignores its props: CalloutList passes 32 by 32 and a fill, yet this stays 27 by 27 in the
 * default icon color.
 */
export const CalendarClockIcon = () => (
  <Calendar width={27} height={27} fill={useTheme().colors.defaultIconColor} />
);
