import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';

/** Turns something round and round. It always ends with a full turn, so the picture comes to rest where it began. */
export class Animator {
  /** From 0 to 1 within each turn. */
  readonly value = new Animated.Value(0);
  private anim: Animated.CompositeAnimation | null = null;
  /** Of one turn, in milliseconds; null when no further turn is to start. */
  private duration: number | null = null;

  readonly spin = this.value.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });

  /** A new duration counts from the next turn. */
  start(duration = 0): void {
    this.duration = duration;
    this.loop();
  }

  stop(): void {
    this.duration = null;
  }

  /** Ends at once, for a picture that goes away. */
  end(): void {
    this.stop();
    this.anim?.stop();
  }

  private loop(): void {
    if (this.anim || this.duration === null) return;
    this.anim = Animated.timing(this.value, {
      toValue: 1,
      duration: this.duration || 100,
      easing: Easing.linear,
      useNativeDriver: !isBrowser,
    });
    this.anim.start(() => {
      this.anim = null;
      this.value.setValue(0);
      this.loop();
    });
  }
}

/** An angle that turns once in `rate` milliseconds, for as long as `isTurning`. */
export function useSpin(isTurning: boolean | undefined, rate?: number) {
  const [animator] = useState(() => new Animator());
  useEffect(() => {
    if (isTurning) animator.start(rate);
    else animator.stop();
  }, [animator, isTurning, rate]);
  useEffect(() => () => animator.end(), [animator]);
  return animator.spin;
}
