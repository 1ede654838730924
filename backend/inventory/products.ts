/**
 * Lists the sample products from short rows, which are turned into objects once, when the module
 * loads. The description is put together from make, model and kind, as in `Aurel Vista 55 Smart
 * TV`, while the kind is not kept as a field. Make and model don't identify a product: the Vista
 * 65 is there twice and only `modelNumber` tells the two apart. The seed devices draw on this list
 * by position.
 */
export interface Product {
  make: string;
  model: string;
  modelNumber: string;
  /** Absent: the catalogue doesn't know what it is. */
  code?: string;
  description: string;
}

/**
 * The code stands last so that a row can leave it out, as the Pet Feeder does; its `code` is then
 * undefined. Names such as `Finch & Fern`, `Song+` and `Quiet #1` contain characters that must be
 * encoded in the query of an address.
 */
const rows: [make: string, model: string, modelNumber: string, kind: string, code?: string][] = [
  ['Aurel', 'Vista 55', 'AV55-400', 'Smart TV', 'SMTV'],
  ['Aurel', 'Vista 65', 'AV65-400', 'Smart TV', 'SMTV'],
  ['Aurel', 'Vista 65', 'AV65-410', 'Smart TV', 'SMTV'],
  ['Aurel', 'Beam 3', 'AB3', 'Soundbar', 'SOUN'],
  ['Aurel', 'Stream Stick', 'AS1', 'Media Player', 'SMPL'],
  ['Aurel', 'Cinema One', 'AC1', 'Projector', 'PROJ'],
  ['Borealis', 'Frost 400', 'BF400', 'Refrigerator', 'REFR'],
  ['Borealis', 'Tide 8', 'BT8', 'Washer', 'WASH'],
  ['Borealis', 'Breeze 8', 'BB8', 'Dryer', 'DRYE'],
  ['Borealis', 'Shine 60', 'BS60', 'Dishwasher', 'DISH'],
  ['Calder', 'Book 14', 'CB14', 'Laptop', 'LAPT'],
  ['Calder', 'Book 16 Pro', 'CB16P', 'Laptop', 'LAPT'],
  ['Calder', 'Tower S', 'CTS', 'Desktop', 'DESK'],
  ['Calder', 'Jet 200', 'CJ200', 'Printer', 'PRIN'],
  ['Finch & Fern', 'Song+', 'FS2', 'Smart Speaker', 'SMSP'],
  ['Finch & Fern', 'Quiet #1', 'FQ1', 'Headphones', 'HEAD'],
  ['Hearthly', 'Dial', 'HD2', 'Thermostat', 'SMTH'],
  ['Hearthly', 'Porch Cam', 'HP1', 'Security Camera', 'HOSE'],
  ['Hearthly', 'Sweep', 'HS5', 'Robotic Vacuum', 'ROVA'],
  ['Hearthly', 'Pet Feeder', 'HF1', 'for Cats'],
  ['Lumen', '5', 'LM-500', 'Smartphone', 'SMPH'],
  ['Lumen', 'Tab 11', 'LT-110', 'Tablet', 'TABL'],
  ['Lumen', 'Watch 2', 'LW-200', 'Smartwatch', 'SMAR'],
  ['Meshway', 'AX6000', 'MW6000', 'Router', 'ROUT'],
  ['Pixelforge', 'Arcade X', 'PAX', 'Console', 'CONS'],
];

export const products: Product[] = rows.map(([make, model, modelNumber, kind, code]) => ({
  make,
  model,
  modelNumber,
  code,
  description: `${make} ${model} ${kind}`,
}));
