/*
 * Gives the translated name of a diagnostic group, as a title or in small letters for use within a
 * sentence.
 */
import { localize } from '@/localization/localize';
import type { DiagnosticGroup } from '../runner/testRun';

const title = localize('TITLE');
const label = localize('LABEL');

const names: Record<DiagnosticGroup, [asTitle: string, inText: string]> = {
  Audio: [title('Audio'), label('audio')],
  Battery: [title('Battery'), label('battery')],
  Camera: [title('Camera'), label('camera')],
  Connectivity: [title('Connectivity'), label('connectivity')],
  Display: [title('Display'), label('display')],
};

/**
 * `Audio` gives "audio" unless `isTitle` is set. A value outside the record gets the untranslated
 * fallback instead of throwing.
 */
export const getLocalizedDiagnosticGroupName = (group: DiagnosticGroup, isTitle = false): string =>
  names[group]?.[isTitle ? 0 : 1] ?? 'Invalid Diagnostic Group';
