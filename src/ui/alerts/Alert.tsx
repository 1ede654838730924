import { type ReactNode, useEffect, useRef } from 'react';
import { localize } from '@/localization/localize';
import { announceForAccessibility } from '../accessibility/announcements';
import { Body } from '../text/typography';
import { FloatingSheet, type FloatingSheetProps } from './FloatingSheet';

interface AlertProps extends Omit<FloatingSheetProps, 'shouldUseModal'> {
  body?: string;
  /** Drawn under the body. */
  subChildren?: ReactNode;
  /** Draws in a window of the system's own, above other windows. */
  useModal?: boolean;
}

/** The app's own alert. The caller hides it; only the exit button asks for that by itself. */
export function Alert({ body, subChildren, useModal, ...sheet }: AlertProps) {
  const { isVisible, title } = sheet;
  const wasVisible = useRef(isVisible);
  useEffect(() => {
    if (isVisible && !wasVisible.current) announceForAccessibility(`${localize('LABEL')('Alert.')} ${title}`);
    wasVisible.current = isVisible;
  }, [isVisible, title]);

  return (
    <FloatingSheet {...sheet} shouldUseModal={useModal}>
      {body && <Body>{body}</Body>}
      {subChildren}
    </FloatingSheet>
  );
}
