interface LicenseRecord {
  licenses: string;
  repository: string;
  licenseUrl: string;
  parents: string;
}

export interface Attribution {
  name: string;
  version: string;
  licenseSpecs: LicenseRecord;
}

/** The keys are "name@version". What follows the version's digits, such as "-alpha.3", goes to the name. */
export const addToSectionLicenseList = (list: Record<string, LicenseRecord>): Attribution[] =>
  Object.entries(list).map(([key, licenseSpecs]) => {
    const split = key.lastIndexOf('@');
    const tail = key.slice(split + 1);
    const version = tail.match(/\d+(\.\d+)*/)?.[0] ?? '';
    return {
      name: key.slice(0, split + 1).replaceAll('@', '') + tail.replace(version, ''),
      version,
      licenseSpecs,
    };
  });
