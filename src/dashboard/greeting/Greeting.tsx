import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import { localize } from '@/localization/localize';
import type { AnimatedNumber } from '@/ui/screen/parallax';
import { Title2 } from '@/ui/text/typography';
import { styled } from '@/ui/theme/styled';
import { dayTimeAt, greetings } from './greeting';
import { Sky } from './Sky';

interface GreetingProps {
  /** The picture stays behind while the screen scrolls. */
  scrollPosition: AnimatedNumber;
}

/** Keeps the time of day at which the screen was opened. The children stand above the greeting. */
export function Greeting({ scrollPosition, children }: PropsWithChildren<GreetingProps>) {
  const [dayTime] = useState(() => dayTimeAt(new Date().getHours()));
  return (
    <View>
      <Sky dayTime={dayTime} scrollPosition={scrollPosition} />
      {children}
      <Texts>
        <Title2>{greetings[dayTime]}</Title2>
        <Title2>{localize('TITLE')('How can we help you?')}</Title2>
      </Texts>
    </View>
  );
}

/** The sun needs the room at the right. */
const Texts = styled(View, { paddingTop: 28, paddingBottom: 52, paddingLeft: 16, paddingRight: 100 });
