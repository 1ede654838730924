import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** A header without a title; an empty one would still be a heading to a screen reader. */
export const noTitle: NativeStackNavigationOptions = { title: '', headerTitle: () => null };
