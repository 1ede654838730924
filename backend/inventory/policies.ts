export const homePolicy = {
  policyNumber: 'QH-771203',
  dealerId: 'QH01',
  masterCertificateNumber: 'QH-7712',
  policyType: 'HOME',
};

export const mobilePolicy = { ...homePolicy, policyNumber: 'QH-771204', policyType: 'MOBILE' };

/** Every plan has these numbers here; whose inventory it is, the token says. */
export const policyOf = (policyNumber: string) =>
  [homePolicy, mobilePolicy].find((policy) => policy.policyNumber === policyNumber);
