/*
 * Lays out the make and model step: a hint on where to look, the pickers, and a Continue button
 * that appears once the cascade has no open field. It holds no choices of its own; they arrive as
 * props and go back through callbacks. Its only state is two measured heights, from which it works
 * out how far the body should scroll.
 */
import { type ComponentProps, type ReactNode, type Ref, useState } from 'react';
import { type HostInstance, StyleSheet } from 'react-native';
import { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Body } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { FlowBody } from '../../parts/FlowBody';
import { stepButtonStyle } from '../parts/stepParts';
import { allApplicableFieldsKnown } from './cascade';
import { Pickers } from './Pickers';

const label = localize('LABEL');
const notFound = label('Can’t find your device?');

interface PresenterProps extends ComponentProps<typeof Pickers> {
  /** The enrolment's, whose buttons are as wide as the screen. */
  topBar?: ReactNode;
  /**
   * Drives both the button's loading state and the overlay, which also covers the screen while the
   * lists refresh.
   */
  isContinuing: boolean;
  onContinue: () => void;
  /** Without it there is no link. */
  onNotFound?: () => void;
  /**
   * Lets the parent put accessibility focus back on the link after closing the alert it opened.
   */
  linkRef: Ref<HostInstance>;
}

/**
 * What is not named here goes to the pickers unchanged, though the cascade and the refreshing flag
 * are also read from it below.
 */
export function Presenter({
  topBar,
  isContinuing,
  onContinue,
  onNotFound,
  linkRef,
  ...pickers
}: PresenterProps) {
  // The scroll target is the content height less the visible height. With 900 of content in a view
  // of 600 it is 300; if the button then cuts the view to 540 it becomes 360. Content shorter than
  // the view would give a negative number, which is held at 0.
  const [contentHeight, setContentHeight] = useState(0);
  // The button takes its room from the pickers when it comes.
  const [shownHeight, setShownHeight] = useState(0);
  return (
    <FlowBody
      heading={localize('TITLE')('What make and model is your device?\u200b')}
      topElements={topBar}
      scrollTo={Math.max(0, contentHeight - shownHeight)}
      scrollViewProps={{
        onContentSizeChange: (_, height) => setContentHeight(height),
        onLayout: ({ nativeEvent }) => setShownHeight(nativeEvent.layout.height),
      }}
      buttons={
        allApplicableFieldsKnown(pickers.cascade) && (
          <DarkButton
            title={localize('BUTTON')('Continue')}
            isLoading={isContinuing}
            onPress={onContinue}
            style={!topBar && stepButtonStyle}
          />
        )
      }
    >
      <Body>
        {pickers.cascade.deviceType === DeviceType.Phone
          ? label('You’ll be able to find this information in Settings > About phone.')
          : label(
              'You’ll be able to find this information on the back of your device or in the Settings > About.',
            )}
      </Body>
      <Pickers {...pickers} />
      {onNotFound && (
        <Touchable
          ref={linkRef}
          accessibilityLabel={notFound}
          accessibilityHint={notFound}
          onPress={onNotFound}
          style={styles.link}
        >
          <LinkText>{notFound}</LinkText>
        </Touchable>
      )}
      <LoadingOverlay visible={pickers.isRefreshing || isContinuing} />
    </FlowBody>
  );
}

const LinkText = styled(Body, { color: theme.colors.primary, textDecorationLine: 'underline' });

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
