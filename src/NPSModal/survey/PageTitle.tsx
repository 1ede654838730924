/*
 * Draws the title of a survey page and brings the screen reader to it when the page's turn comes.
 */
import { useEffect, useRef } from 'react';
import { type HostInstance, StyleSheet } from 'react-native';
import { setAccessibilityFocus } from '@/ui/accessibility/setAccessibilityFocus';
import { Title3 } from '@/ui/text/typography';
import { slideTime } from './SlidingPages';

interface PageTitleProps {
  text: string;
  /** Leads the screen reader to the title when it turns true. */
  isReached?: boolean;
}

export function PageTitle({ text, isReached = false }: PageTitleProps) {
  const title = useRef<HostInstance>(null);
  // Runs when `isReached` changes, so typing on the page doesn't pull the focus back to the title.
  useEffect(() => {
    // The slide's duration goes along, because the page is still moving at this point.
    if (isReached) setAccessibilityFocus(title, slideTime);
  }, [isReached]);

  return (
    <Title3 ref={title} accessibilityRole="header" style={styles.title}>
      {text}
    </Title3>
  );
}

const styles = StyleSheet.create({ title: { textAlign: 'center', marginBottom: 16 } });
