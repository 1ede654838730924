import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';
import { useLiveRegion } from './useAnnouncement';

interface AnnouncedProps extends TextProps {
  /** The kind of text that it is. */
  as: ComponentType<TextProps>;
  children?: string | false;
}

/** A text that the screen reader says as soon as it appears or changes. Without a text, nothing is drawn. */
export function Announced({ as: Kind, children, ...text }: AnnouncedProps) {
  const live = useLiveRegion(children || undefined);
  return children ? (
    <Kind {...live} {...text}>
      {children}
    </Kind>
  ) : null;
}
