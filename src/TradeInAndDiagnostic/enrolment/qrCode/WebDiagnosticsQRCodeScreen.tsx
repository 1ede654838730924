/*
 * Shows the link from the route as a QR code, for the user to scan with the tablet that is to be
 * tested. The code is generated after the first render, so there is nothing in its place at first,
 * and then either the code or an announced error. Both the button and the bar close the whole
 * enrolment, and there is no way back by one step.
 */
import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { Announced } from '@/ui/accessibility/Announced';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { CentredText, QuietText, Step } from '../parts/Step';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';
import { generateQrMatrix, type QrMatrix } from './generateQrMatrix';
import { QRCodePresenter } from './QRCodePresenter';

const title = localize('TITLE');
/**
 * Upper limit for the code's width; the presenter's frame of 150 leaves a light margin around it.
 */
const side = 130;
const centred = { textAlign: 'center' } as const;

export function WebDiagnosticsQRCodeScreen({ route }: ScreenProps<'WebDiagnosticsQRCodeScreen'>) {
  const { close } = useEnrolmentNavigation();
  return (
    <Step
      bar={{ onClose: close, hideBackButton: true }}
      buttons={<DarkButton testID="close-btn" title={localize('BUTTON')('Close')} onPress={close} />}
    >
      <Title2 accessibilityRole="header" style={centred}>
        {title('Scan the QR Code with Your Tablet\u200b')}
      </Title2>
      <QuietText style={centred}>
        {title(
          'Use the same tablet you provided information on the previous page to begin the diagnostic test. ',
        )}
      </QuietText>
      <Code key={route.params.url} text={route.params.url} />
    </Step>
  );
}

/**
 * Keyed by its text where it is used, so a new link starts with empty state and never shows the
 * code of the old one.
 */
function Code({ text }: { text: string }) {
  const [code, setCode] = useState<QrMatrix | 'failed'>();
  // A rejection becomes a state of its own, as it would otherwise go unhandled and leave the place
  // empty.
  useEffect(() => void generateQrMatrix(text).then(setCode, () => setCode('failed')), [text]);
  if (!code) return null;
  if (code === 'failed') {
    return (
      <Announced as={Failure} accessibilityRole="alert">
        {title('Something went wrong')}
      </Announced>
    );
  }
  const { qrCodeMatrix, columnSize } = code;
  // Whole units keep the edges sharp, as long as there is room for them.
  const moduleSize = Math.floor(side / columnSize) || side / columnSize;
  // With 57 columns a module takes 2 units and the code 114. With 177 columns the division rounds
  // down to 0, so a module takes 130 / 177 units and the code fills the whole side.
  return (
    <QRCodePresenter
      qrCodeMatrix={qrCodeMatrix}
      size={columnSize}
      svgDimension={columnSize * moduleSize}
      moduleSize={moduleSize}
    />
  );
}

const Failure = styled(CentredText, { marginTop: 24, color: theme.colors.textInputErrorColor });
