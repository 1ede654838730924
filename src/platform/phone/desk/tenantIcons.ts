/** The bundler's way to take in a whole folder. */
interface FolderRequire {
  context(folder: string): { (file: string): { uri: string }; keys(): string[] };
}

const icons = (require as unknown as FolderRequire).context('../../../../assets/icons');

/** Every tenant has an icon, which is named after it. */
export const tenantIcons = icons.keys().map((file) => ({
  tenant: file.replace(/^\.\/|\.png$/g, ''),
  src: icons(file).uri,
}));
