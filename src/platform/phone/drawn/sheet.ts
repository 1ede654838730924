import { element } from './element';
import { openModal } from './modal';
import { sheetStyle } from './sheetStyle';

type Line = Node | false | undefined | '';

interface Sheet {
  label: string;
  /** The heading, and the lines below it. */
  about: Line[];
  /** Rows that belong together. */
  groups: Line[][];
  onBack: () => void;
}

/** Puts a sheet at the foot of the phone, and returns what takes it away. */
export const openSheet = ({ label, about, groups, onBack }: Sheet): (() => void) =>
  openModal(
    { className: 'low', label, style: sheetStyle, onBack },
    element(
      'div',
      { className: 'sheet' },
      element('div', { className: 'about' }, ...about),
      ...groups.map((rows) => element('div', { className: 'rows' }, ...rows)),
    ),
  );
