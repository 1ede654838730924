/*
 * Draws a QR code as one black square for each dark module, and leaves the light ones to the white
 * frame behind. The matrix is a flat list, row by row, so the place in it gives both the column
 * and the row.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { localize } from '@/localization/localize';

interface QRCodePresenterProps {
  qrCodeMatrix: Uint8Array;
  /**
   * Modules in a row, not a length on the screen. With 21 of them and a `moduleSize` of 6, place
   * 45 is column 3 of row 2, drawn at x 18 and y 12.
   */
  size: number;
  /**
   * Should be no more than the frame's inner width, or the code loses the white margin that
   * readers need around it.
   */
  svgDimension: number;
  moduleSize: number;
}

export const QRCodePresenter = ({ qrCodeMatrix, size, svgDimension, moduleSize }: QRCodePresenterProps) => (
  <View
    accessible
    role="img"
    accessibilityLabel={localize('LABEL')('QR code')}
    testID="qr-code"
    style={styles.frame}
  >
    <Svg width={svgDimension} height={svgDimension}>
      {[...qrCodeMatrix.keys()]
        .filter((place) => qrCodeMatrix[place])
        .map((place) => (
          <Rect
            key={place}
            x={(place % size) * moduleSize}
            y={Math.floor(place / size) * moduleSize}
            width={moduleSize}
            height={moduleSize}
            fill="black"
          />
        ))}
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  frame: {
    width: 150,
    height: 150,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 24,
    // In a dark theme too: a camera needs the light ground.
    backgroundColor: 'white',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#bdc4c7',
    borderRadius: 8,
  },
});
