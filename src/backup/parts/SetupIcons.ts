/** A drawing in one colour. Where its paths overlap themselves, they are cut out. */
export interface SetupIcon {
  /**
   * Each string is filled by itself, so a hole must stand in the same string as the shape that it
   * cuts. The strings also serve as React keys and must differ within an icon.
   */
  paths: readonly string[];
  /**
   * The size on the screen. If it differs from the path box, the drawing is scaled to fit.
   */
  width: number;
  height: number;
  /** The box of the paths' coordinates. */
  pathWidth: number;
  pathHeight: number;
}

export const CONTACTS = 'contacts';
export const MEDIA = 'media';
const LOCATION = 'location';
export const PHONE_BOOK = 'phone_book';

/**
 * For a drawing whose coordinates already have the wanted size: 76 by 61 gives the view box 0 0 76
 * 61, so nothing is scaled.
 */
const icon = (width: number, height: number, path: string): SetupIcon => ({
  paths: [path],
  width,
  height,
  pathWidth: width,
  pathHeight: height,
});

export const SetupIcons = {
  [CONTACTS]: icon(
    76,
    61,
    'M28 0a15 15 0 1 0 0 30 15 15 0 0 0 0-30ZM0 57c0-13 12-22 28-22s28 9 28 22a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4ZM57 9a11 11 0 1 0 0 22 11 11 0 0 0 0-22ZM51 36c14-2 25 6 25 18a4 4 0 0 1-4 4H61c0-10-3-17-10-22Z',
  ),
  [MEDIA]: icon(
    83,
    63,
    'M9 0h65a9 9 0 0 1 9 9v45a9 9 0 0 1-9 9H9a9 9 0 0 1-9-9V9a9 9 0 0 1 9-9ZM10 6a4 4 0 0 0-4 4v43a4 4 0 0 0 4 4h63a4 4 0 0 0 4-4V10a4 4 0 0 0-4-4ZM12 51l19-27 14 19 9-10 17 18ZM60 12a7 7 0 1 0 0 14 7 7 0 0 0 0-14Z',
  ),
  [LOCATION]: icon(
    51,
    61,
    'M25.5 61C10 47 1.5 36 1.5 24a24 24 0 0 1 48 0c0 12-8.5 23-24 37ZM25.5 14a10 10 0 1 0 0 20 10 10 0 0 0 0-20Z',
  ),
  [PHONE_BOOK]: icon(
    79,
    72,
    'M20 0h48a9 9 0 0 1 9 9v54a9 9 0 0 1-9 9H20a9 9 0 0 1-9-9V9a9 9 0 0 1 9-9ZM46 15a10 10 0 1 0 0 20 10 10 0 0 0 0-20ZM28 56h36c0-11-8-17-18-17s-18 6-18 17ZM5 14h13a3 3 0 0 1 0 6H5a3 3 0 0 1 0-6ZM5 33h13a3 3 0 0 1 0 6H5a3 3 0 0 1 0-6ZM5 52h13a3 3 0 0 1 0 6H5a3 3 0 0 1 0-6Z',
  ),
};
