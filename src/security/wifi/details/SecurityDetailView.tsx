import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body, Title3Emphasized } from '@/ui/text/typography';
import { attacks } from './attacks';

/** Time to take in the page before it moves. */
const scrollDelay = 3000;

interface SecurityDetailViewProps {
  securityName: string;
  /** Is told once where the section of `securityName` begins in the parent, if there is such a section. */
  setScrollToYPosition: (y: number) => void;
}

export function SecurityDetailView({ securityName, setScrollToYPosition }: SecurityDetailViewProps) {
  const target = useRef<number>(undefined);
  const tellTarget = useEffectEvent(() => {
    if (target.current !== undefined) setScrollToYPosition(target.current);
  });
  useEffect(() => {
    const timer = setTimeout(() => tellTarget(), scrollDelay);
    return () => clearTimeout(timer);
  }, []);

  return attacks.map(({ heading, body, ...attack }) => (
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
  ));
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingBottom: 8 },
  heading: { marginVertical: 16 },
});
