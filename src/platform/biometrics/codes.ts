/** They hold wherever a native module names none of its own. */
export const biometricCodes = { BIOMETRIC_NONE: 0, BIOMETRIC_FACE: 1, BIOMETRIC_TOUCH: 2 };
