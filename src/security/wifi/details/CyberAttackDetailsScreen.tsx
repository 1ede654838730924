import { useContext, useEffect, useRef, useState } from 'react';
import { Animated, Easing, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { SupportButtonSlot } from '@/ui/screen/supportButton';
import { Body, Title, Title3Emphasized } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { WiFiSecurityImage } from '../WiFiSecurityImage';
import { attacks } from './attacks';

/** Time to take in the page before it moves. */
const scrollDelay = 3000;
const scrollTime = 800;

export const CyberAttackDetailsScreen = ({ route }: ScreenProps<'CyberAttackDetailsScreen'>) => (
  <CollapsableScrollView securityName={route.params.securityName} />
);

/** Explains the kinds of attack, and scrolls by itself to the one that was tapped. */
function CollapsableScrollView({ securityName }: { securityName: string }) {
  const { colors } = useTheme();
  const { deep } = usePictureColors();
  const SupportButton = useContext(SupportButtonSlot);
  const scrollView = useRef<ScrollViewInstance>(null);
  const target = useRef<number>(undefined);
  const hasScrolled = useRef(false);
  const [extended, setExtended] = useState(true);

  useEffect(() => {
    const position = new Animated.Value(0);
    position.addListener(({ value }) => scrollView.current?.scrollTo({ y: value, animated: false }));
    const timer = setTimeout(() => {
      if (target.current === undefined) return;
      const motion = {
        toValue: target.current,
        duration: scrollTime,
        easing: Easing.linear,
        useNativeDriver: false,
      };
      Animated.timing(position, motion).start(() => {
        hasScrolled.current = true;
      });
    }, scrollDelay);
    return () => {
      clearTimeout(timer);
      position.stopAnimation();
      position.removeAllListeners();
    };
  }, []);

  return (
    <View style={[styles.screen, { backgroundColor: colors.backgroundColor }]}>
      <ScrollView
        ref={scrollView}
        tabIndex={0}
        bounces={false}
        nestedScrollEnabled
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => hasScrolled.current && setExtended(nativeEvent.contentOffset.y <= 0)}
        contentContainerStyle={styles.content}
      >
        <View style={[styles.header, { backgroundColor: deep }]}>
          <View aria-hidden style={styles.picture}>
            <WiFiSecurityImage width={210} height={165} />
          </View>
          <Title accessibilityRole="header" style={{ color: colors.white }}>
            {localize('TITLE')('Common types of cyber attacks')}
          </Title>
        </View>
        {attacks.map(({ heading, body, ...attack }) => (
          <View
            key={heading}
            style={styles.section}
            onLayout={({ nativeEvent }) => {
              if (attack.securityName === securityName) target.current = nativeEvent.layout.y;
            }}
          >
            <Title3Emphasized accessibilityRole="header" style={styles.heading}>
              {heading}
            </Title3Emphasized>
            <Body>{body}</Body>
          </View>
        ))}
      </ScrollView>
      <SupportButton extended={extended} isTabBarShown location="CyberAttackDetailsScreen" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: 96 },
  header: { minHeight: 273, justifyContent: 'space-between', gap: 12, padding: 16 },
  picture: { alignSelf: 'center' },
  section: { paddingHorizontal: 16, paddingBottom: 8 },
  heading: { marginVertical: 16 },
});
