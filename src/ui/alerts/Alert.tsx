import { type ReactNode, useEffect, useRef, useState } from 'react';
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

/** The app's own alert. The caller hides it; only the exit button does so by itself, and tells the caller. */
export function Alert(props: AlertProps) {
  const { body, subChildren, useModal, ...sheet } = props;
  const [isShown, setShown] = useState(sheet.isVisible);
  // Each time that the caller draws it, the caller's word holds again.
  useEffect(() => setShown(props.isVisible), [props]);

  const wasShown = useRef(isShown);
  useEffect(() => {
    if (isShown && !wasShown.current)
      announceForAccessibility(`${localize('LABEL')('Alert.')} ${sheet.title}`);
    wasShown.current = isShown;
  }, [isShown, sheet.title]);

  const setIsVisible = (isVisible: boolean) => {
    setShown(isVisible);
    sheet.setIsVisible(isVisible);
  };

  return (
    <FloatingSheet {...sheet} isVisible={isShown} setIsVisible={setIsVisible} shouldUseModal={useModal}>
      {body && <Body>{body}</Body>}
      {subChildren}
    </FloatingSheet>
  );
}
