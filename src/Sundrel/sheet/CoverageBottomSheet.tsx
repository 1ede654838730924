/*
 * Shows the details of one service in a draggable sheet above the rest of the app, and stands
 * between those details and the parent. A list of coverages opens it, null closes it, and a share
 * of 0.75 makes it 75% high.
 */
import { Portal } from '@/ui/portal/Portal';
import { DraggableSheet } from '@/ui/sheets/DraggableSheet';
import type { Coverage, OnCartChange } from '../data/coverage';
import { useCartBundle } from '../data/useCartBundle';
import { colors } from '../kit/colors';
import { CoverageDetailsSheet } from './CoverageDetailsSheet';
import { sheetShare } from './sheetShare';

interface CoverageBottomSheetProps {
  /** One coverage, or the options of one service. Without them the sheet is closed. */
  coverages: Coverage[] | null;
  onClose: () => void;
  canModify?: boolean;
  onChange?: OnCartChange;
}

export function CoverageBottomSheet({
  coverages,
  onClose,
  canModify = true,
  onChange,
}: CoverageBottomSheetProps) {
  const { refresh } = useCartBundle();
  // Refreshed on every render, because the parent's list dates from when the sheet was opened. The
  // key below needs the present isInCart to notice a change.
  const current = coverages?.map(refresh);
  const report: OnCartChange = (coverage, kind) => {
    // Adding completes the visit and closes the sheet; after a removal it stays open, so another
    // option can be picked.
    if (kind === 'add') onClose();
    onChange?.(coverage, kind);
  };
  return (
    <Portal>
      <DraggableSheet
        isOpen={current !== undefined}
        onClosed={onClose}
        snapPoints={[`${sheetShare * 100}%`]}
        label="Service details"
        style={{ backgroundColor: colors.sheetHeader }}
        drawScrolling={(onScroll) =>
          current && (
            <CoverageDetailsSheet
              // With another option in the cart, the choice among them starts anew.
              key={current.map(({ productCode, isInCart }) => `${productCode}:${isInCart}`).join()}
              coverages={current}
              canModify={canModify}
              onChange={report}
              onScroll={onScroll}
            />
          )
        }
      />
    </Portal>
  );
}
