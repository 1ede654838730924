/*
 * Lays out a screen with a fixed picture header, the title and an optional icon on it, and a body
 * that scrolls beneath. The header is drawn above the body, which starts a little under the
 * picture's rounded lower edge, so that content disappears behind the curve as it scrolls. The
 * back control shows only when the navigator has somewhere to go, and fixed content comes last so
 * that it lies over the scrolling part.
 */
import { type ReactNode, useId } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { Touchable } from '@/ui/accessibility/Touchable';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { Chevron } from '@/ui/icons/Chevron';
import { Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import type { BundlePicture } from '../selection/bundleTypes';

/**
 * Shared by the picture and the header's style: the two must agree, or the body would no longer
 * meet the picture's lower edge.
 */
const headerHeight = 250;

interface ImageHeaderScreenProps {
  /**
   * Just the two calls that the back control needs.
   */
  navigation: Pick<AppNavigation, 'canGoBack' | 'goBack'>;
  /**
   * An empty title draws no text element at all.
   */
  title: string;
  headerImage: BundlePicture;
  /** Stands above the title. */
  icon?: ReactNode;
  scrollableContent: ReactNode;
  /** Lies over what scrolls, and places itself. */
  FixedContent?: ReactNode;
}

/** A screen that has a picture in place of the navigator's header. */
export function ImageHeaderScreen({
  navigation,
  title,
  headerImage,
  icon,
  scrollableContent,
  FixedContent,
}: ImageHeaderScreenProps) {
  // The picture reaches up under the status bar, so only the back control heeds the inset. It
  // keeps at least 12 from the top: an inset of 47 gives 47, an inset of 0 gives 12.
  const { top } = useSafeAreaInsets();
  return (
    <Screen>
      <View style={styles.header}>
        <HeaderImage width="100%" height={headerHeight} image={headerImage} />
        <View style={styles.titles}>
          {icon && <View style={styles.icon}>{icon}</View>}
          {!!title && (
            <Title2 accessibilityRole="header" maxFontSizeMultiplier={1.2} style={styles.title}>
              {title}
            </Title2>
          )}
        </View>
        {navigation.canGoBack() && (
          <View style={[styles.back, { top: Math.max(top, 12) }]}>
            <Back onPress={() => navigation.goBack()} />
          </View>
        )}
      </View>
      <ScrollView tabIndex={0} style={styles.body} contentContainerStyle={styles.content}>
        {scrollableContent}
      </ScrollView>
      {FixedContent}
    </Screen>
  );
}

/** The picture darkens towards its lower edge, where a long title reaches into it. */
function HeaderImage({ image: Picture, ...room }: { width: '100%'; height: number; image: BundlePicture }) {
  // The gradient is found by its id, and on the web ids count for the whole page. One id per
  // instance keeps two headers from sharing a gradient.
  const id = useId();
  // The same width and height go to the frame, the picture and the shade, so they cover each other
  // exactly. At a height of 250 the shade starts at 75 (0.3) and reaches its full 0.55 at 175
  // (0.7), behind the title.
  return (
    <View style={[styles.picture, room]}>
      <Picture {...room} />
      <Svg {...room} style={StyleSheet.absoluteFill} aria-hidden>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            <Stop offset={0.3} stopColor="black" stopOpacity={0} />
            <Stop offset={0.7} stopColor="black" stopOpacity={0.55} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

/**
 * Android gets the shared arrow button, other platforms a bare chevron. Its hit slop of 8 on each
 * side widens the 32 point icon to a target of 48.
 */
const Back = ({ onPress }: { onPress: () => void }) =>
  isAndroid ? (
    <BackArrow onPress={onPress} />
  ) : (
    <Touchable
      accessibilityLabel={localize('BUTTON')('Back')}
      hitSlop={{ top: 8, bottom: 8, left: 8, right: 8 }}
      onPress={onPress}
    >
      <Chevron direction="left" color="white" size={32} />
    </Touchable>
  );

const Screen = styled(View, { flex: 1, backgroundColor: theme.colors.lightBackground });

/**
 * The body is pulled up by 20, the radius of the picture's corners, and the header's zIndex keeps
 * the picture on top. The content's top padding of 36 makes up for that: 36 - 20 leaves 16 visible
 * below the picture. The titles hang from the bottom, so a longer title grows upwards into the
 * picture.
 */
const styles = StyleSheet.create({
  header: { height: headerHeight, zIndex: 1 },
  picture: { overflow: 'hidden', borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  titles: { position: 'absolute', left: 16, right: 16, bottom: 30 },
  icon: {
    width: 51,
    height: 51,
    marginBottom: 8,
    borderRadius: 6,
    backgroundColor: 'white',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { color: 'white' },
  back: { position: 'absolute', left: 16 },
  body: { marginTop: -20 },
  content: { paddingTop: 36, paddingHorizontal: 16, paddingBottom: 52 },
});
